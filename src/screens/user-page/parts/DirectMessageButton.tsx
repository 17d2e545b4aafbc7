import { useState } from 'react';
import { View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { DirectMessageIcon } from '@/components/icons';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { Pill } from '@/screens/user-page/parts/Pill';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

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
  <AnimatedModal visible={visible} swipe="up" onClose={onClose}>
    <View style={[styles.notice, { width: useAppSize().width * 0.8 }]}>
      <Text type="Sys/Headline1" color="GREY_900" textAlign="center">
        {Translator.t('share.dm.enableIfF2F')}
      </Text>
      <Picture decorative source={require('@/assets/images/mutral-following.svg')} style={styles.picture} />
      <BorderButton type="info" text={Translator.t('general.btn.close')} onClick={onClose} />
    </View>
  </AnimatedModal>
);

const styles = createStyle({
  notice: { alignItems: 'center', gap: 24, padding: 24, borderRadius: 16, backgroundColor: Color.GREY_50 },
  picture: { width: 215, height: 71 },
});
