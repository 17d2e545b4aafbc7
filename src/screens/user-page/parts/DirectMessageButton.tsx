import { useState } from 'react';
import { BorderButton } from '@/components/buttons/BorderButton';
import { DirectMessageIcon } from '@/components/icons';
import { Dialog } from '@/components/overlays/Dialog';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { Pill } from '@/screens/user-page/parts/Pill';
import { useAppSelector } from '@/store/hooks';
import { createStyle } from '@/theme/theme';

type Props = {
  /** The two can't write to each other, and a press says why. Staff may write to anybody. */
  greyed: boolean;
  disabled?: boolean;
  onPress: () => void;
};

export const DirectMessageButton = ({ onPress, ...props }: Props) => {
  const pilvoOfficer = useAppSelector(({ user }) => user.user.pilvo_officer);
  const [showsNotice, setShowsNotice] = useState(false);

  const press = () => {
    if (pilvoOfficer) return onPress();
    logEvent('click_dm', { disabled: props.greyed });
    if (props.greyed) setShowsNotice(true);
    else onPress();
  };
  return (
    <>
      <Pill text={Translator.t('general.term.message')} Icon={DirectMessageIcon} onPress={press} {...props} />
      <DMAlertModal visible={showsNotice} onClose={() => setShowsNotice(false)} />
    </>
  );
};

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
