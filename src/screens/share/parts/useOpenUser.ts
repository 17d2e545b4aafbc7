import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch } from '@/store/hooks';
import { beginRequest, voidRequests } from '@/store/requests';
import type { ListedUser } from '@/store/share/records';
import { ShareType } from '@/store/user/records';
import { fetchUser } from '@/store/user/thunks';
import { showErrorBanner } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

const answerFirst = () => 'フォローリクエストが必要です。\nOKまたはNG回答後\nリクエストができるようになります。';
const askFirst = () => Translator.t('share.text.requiredRequest');

/** By list: whether it chooses the page's tab, and what it says of a friends-only account. Matching tells of no refusal. */
const taps = {
  following: { choosesTab: true, friendsOnly: answerFirst },
  find: { choosesTab: true, friendsOnly: askFirst },
  follower: { choosesTab: true, friendsOnly: askFirst },
  request: { choosesTab: false, friendsOnly: answerFirst },
  matching: { choosesTab: false, friendsOnly: undefined },
};

/** A list of people, by its name in the analytics events. */
export type ListName = keyof typeof taps;

/** The card that was pressed last, until it is known where it leads. Another tab of the lists voids it. */
export const OPENING = 'share/openUser';

type Standing = Pick<ListedUser, 'isFollowing' | 'shareType'>;

const isOpen = ({ isFollowing, shareType }: Standing) => isFollowing || shareType === ShareType.everyone;

/** What a tap on a card does: it opens the user's page, or tells why not. And whether it has to ask for that. */
export function useOpenUser(tab: ListName, user: ListedUser) {
  const { id, isAmbassador } = user;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [oneAtATime, busy] = useOneAtATime();
  const { choosesTab, friendsOnly } = taps[tab];

  function open(now: Standing) {
    if (isOpen(now)) {
      logEvent('click_user', { tab });
      const initialTab = isAmbassador ? 'visited' : 'pilvo';
      navigation.navigate('user-page', choosesTab ? { userId: id, initialTab } : { userId: id });
    } else if (friendsOnly && now.shareType === ShareType.onlyFriend) {
      alert(Translator.t('share.text.onlyFriendAlert'), friendsOnly());
    } else if (friendsOnly && now.shareType === ShareType.private) {
      alert(Translator.t('share.text.privateAlert'), Translator.t('share.text.cantSeeSpot'));
    }
  }

  /** The request may have been answered since the list was loaded. */
  async function openAnew() {
    const isLast = beginRequest(OPENING);
    const [now] = await dispatch(fetchUser(id));
    if (!isLast() || !navigation.isFocused()) return;
    if (now) open(now);
    else showErrorBanner();
  }

  function onPress() {
    if (user.isRequesting && !isOpen(user)) return void oneAtATime(openAnew);
    voidRequests(OPENING);
    open(user);
  }

  return { onPress, busy };
}
