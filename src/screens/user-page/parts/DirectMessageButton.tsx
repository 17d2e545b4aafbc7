import { useState } from 'react';
import { BusyIcon } from '@/components/BusyIcon';
import { BorderButton } from '@/components/buttons/BorderButton';
import { DirectMessageIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Dialog } from '@/components/overlays/Dialog';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { canMessage } from '@/screens/user-page/parts/canMessage';
import { Pill } from '@/screens/user-page/parts/Pill';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { UserRecord } from '@/store/user/records';
import { fetchUser } from '@/store/user/thunks';
import { createStyle } from '@/theme/theme';
import { showErrorBanner } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

type Props = { user: UserRecord; disabled?: boolean; onPress: () => void };

/** Greyed while the two can't write to each other: a press says why then. Staff may write to anybody. */
export const DirectMessageButton = ({ user, disabled, onPress }: Props) => {
  const { asking, showsNotice, press, closeNotice } = useInjection(user, onPress);
  return (
    <>
      <Pill
        text={Translator.t('general.term.message')}
        Icon={asking ? BusyIcon : DirectMessageIcon}
        greyed={!canMessage(user)}
        disabled={disabled}
        onPress={press}
      />
      <DMAlertModal visible={showsNotice} onClose={closeNotice} />
    </>
  );
};

function useInjection(user: UserRecord, onPress: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const pilvoOfficer = useAppSelector((state) => state.user.user.pilvo_officer);
  const [showsNotice, setShowsNotice] = useState(false);
  const [oneAtATime, asking] = useOneAtATime();

  /** Whom the user follows, or has asked, may have answered that since the page was loaded. */
  async function askAnew() {
    const [now] = await dispatch(fetchUser(user.id));
    if (!navigation.isFocused()) return;
    if (!now) showErrorBanner();
    else if (canMessage(now)) onPress();
    else setShowsNotice(true);
  }

  return {
    asking,
    showsNotice,
    closeNotice: () => setShowsNotice(false),
    press() {
      if (pilvoOfficer) return onPress();
      const greyed = !canMessage(user);
      logEvent('click_dm', { disabled: greyed });
      if (!greyed) onPress();
      else if (user.isFollowing || user.isRequesting) void oneAtATime(askAnew);
      else setShowsNotice(true);
    },
  };
}

const DMAlertModal = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <Dialog visible={visible} swipe="up" onClose={onClose} style={styles.notice}>
    <Text type="Sys/Headline1" color="GREY_900" textAlign="center">
      {Translator.t('share.dm.enableIfF2F')}
    </Text>
    <Picture decorative source={require('@/assets/images/mutral-following.svg')} style={styles.picture} />
    <BorderButton type="info" text={Translator.t('general.btn.close')} onClick={onClose} />
  </Dialog>
);

const styles = createStyle({
  notice: { alignItems: 'center', gap: 24, padding: 24 },
  picture: { width: 215, height: 71 },
});
