/*
 * Turns presses on the settings' rows into navigation, links, dialogs and store actions. Each row
 * arrives as a key in onPressItem, which logs it, passes it to open and then keeps all rows at
 * rest for a moment. Logging out and resetting the ratings only begin with a question there, and
 * the work starts from the answer. The reset has its own lock, whose busy state is the isLoading
 * that the screen shows.
 */
import { AppReviewHelper } from '@/components/appReview/AppReviewHelper';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { shareLinks } from '@/platform/share';
import type { MenuKey } from '@/screens/settings/Setting/menu';
import { resetEvaluates } from '@/store/evaluates/thunks';
import { useAppDispatch } from '@/store/hooks';
import { leaveAccount } from '@/store/user/leaveAccount';
import { AlertHelper, showErrorBanner } from '@/utils/AlertHelper';
import { openUrl } from '@/utils/openUrl';
import { sleep } from '@/utils/sleep';
import { OFFICIAL_SNS, PILVO_LP } from '@/utils/urls';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** In ms, for all rows after a press on one: a second tap would open a second thing. */
const REST = 500;

export function useInjection() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [onePressAtATime] = useOneAtATime();
  const { askReset, isLoading } = useResetRatings();

  // Returns as soon as the dialog is up. The event and the logout belong to the confirming button,
  // so cancelling leaves no trace of either.
  const askLogout = () => {
    const logout = () => {
      logEvent('signout');
      dispatch(leaveAccount());
    };
    alert(Translator.t('settings.top.areYouSureLogout'), '', [
      { text: Translator.t('general.btn.cancel'), style: 'cancel' },
      { text: Translator.t('settings.top.logout'), style: 'destructive', onPress: logout },
    ]);
  };

  // Keys that need parameters, a parent navigator or no navigation at all have a case. The rest
  // are screen names and fall to the default, so a new row that performs an action needs its own
  // case, or its key is passed to navigate.
  const open = (key: MenuKey) => {
    if (key === 'app/settings/beginner' || key === 'spot-idea') logEvent('beginner', { type: 'setting' });
    switch (key) {
      case 'profile/edit':
        return navigation.navigate('common', { screen: key });
      case 'spot-idea':
        return navigation.navigate('common', { screen: key, params: { from: 'setting' } });
      case 'app/settings/beginner':
        return navigation.navigate(key, { type: 'setting' });
      case 'OfficialSNS':
        return openUrl(OFFICIAL_SNS);
      case 'Review':
        return AppReviewHelper.showModal();
      case 'Share':
        return shareLinks(PILVO_LP);
      case 'ResetSwipe':
        return askReset();
      case 'Logout':
        return askLogout();
      default:
        return navigation.navigate(key);
    }
  };

  return {
    isLoading,
    // The action is not awaited, so the rest lasts 500 ms however long a dialog or a link stays
    // open. A second tap after 200 ms falls into that time; one after a second counts as new.
    onPressItem: (key: MenuKey) =>
      onePressAtATime(async () => {
        logEvent('show_settting', { name: key });
        open(key);
        await sleep(REST);
      }),
    onPressQuickGuide() {
      logEvent('show_settting', { name: 'quick-guide' });
      navigation.navigate('app/settings/quick-guide');
    },
  };
}

/** Nothing brings the ratings back, so the user is asked twice. */
function useResetRatings() {
  const dispatch = useAppDispatch();
  const showSheet = useActionSheet();
  const [oneAtATime, isLoading] = useOneAtATime();

  // One question with one destructive answer. The action names both the logged event and the
  // title's translation key, so confirm1 and confirm2 must exist under settings.top.reset. If the
  // sheet is dismissed, next is not called and the chain ends.
  const ask = (action: 'confirm1' | 'confirm2', text: string, next: () => void) => {
    const onPress = () => {
      logEvent('click_item', { name: 'reset_evaluate', action });
      next();
    };
    showSheet([{ text, destructive: true, onPress }], { title: Translator.t(`settings.top.reset.${action}`) });
  };

  // Only this part runs under the lock, so the overlay appears while the ratings are being reset
  // and not while the user is reading the questions. A falsy result shows the error banner instead
  // of the message.
  const reset = () =>
    oneAtATime(async () => {
      if (await dispatch(resetEvaluates()))
        AlertHelper.show('info', Translator.t('settings.top.reset.completeMessage'));
      else showErrorBanner();
    });
  const askAgain = () => ask('confirm2', Translator.t('general.btn.reset'), reset);

  // The chain runs from confirm1 through askAgain to confirm2 and then reset. Each step is passed
  // on as a function and not called here, so nothing happens before its button is pressed.
  return { isLoading, askReset: () => ask('confirm1', Translator.t('settings.top.reset.nextFlow'), askAgain) };
}
