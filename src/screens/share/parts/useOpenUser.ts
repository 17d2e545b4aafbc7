import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import type { ListedUser } from '@/store/share/records';
import { ShareType } from '@/store/user/records';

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

/** What a tap on a card does: it opens the user's page, or tells why not. */
export const useOpenUser = (tab: ListName, { id, isFollowing, shareType, isAmbassador }: ListedUser) => {
  const navigation = useAppNavigation();
  const { choosesTab, friendsOnly } = taps[tab];
  return () => {
    if (isFollowing || shareType === ShareType.everyone) {
      logEvent('click_user', { tab });
      const initialTab = isAmbassador ? 'visited' : 'pilvo';
      navigation.navigate('user-page', choosesTab ? { userId: id, initialTab } : { userId: id });
    } else if (friendsOnly && shareType === ShareType.onlyFriend) {
      alert(Translator.t('share.text.onlyFriendAlert'), friendsOnly());
    } else if (friendsOnly && shareType === ShareType.private) {
      alert(Translator.t('share.text.privateAlert'), Translator.t('share.text.cantSeeSpot'));
    }
  };
};
