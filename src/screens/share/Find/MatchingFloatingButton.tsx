import { useState } from 'react';
import { View } from 'react-native';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { MatchingGuideModal } from '@/screens/share/Find/MatchingGuideModal';
import { FloatingBar } from '@/screens/share/parts/FloatingBar';
import { actions } from '@/store/appParam/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { createStyle, useTheme } from '@/theme/theme';

/** Leads to matching; by way of a guide, until that has been followed once. */
export const MatchingFloatingButton = () => {
  const styles = useStyles();
  const { showMatchingModal, onPressTryMatching, onPressTryMatchingByModal, onPressCloseMatchingModal } =
    useInjection();
  return (
    <>
      <FloatingBar
        text={Translator.t('share.matching.title')}
        color="GREY_50"
        ground="CORAL_400"
        right={
          <View style={styles.pill}>
            <Text type="Sys/Caption-Emphasis" color="CORAL_400">
              {Translator.t('share.top.try')}
            </Text>
          </View>
        }
        onPress={onPressTryMatching}
      />
      <MatchingGuideModal
        visible={showMatchingModal}
        onStart={onPressTryMatchingByModal}
        onClose={onPressCloseMatchingModal}
      />
    </>
  );
};

const tab = 'find';

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const shownModal = useAppSelector(({ appParam }) => appParam.shownAutoMatchingModal);
  const [showMatchingModal, setShowMatchingModal] = useState(false);

  return {
    showMatchingModal,
    onPressTryMatching() {
      logEvent('click_try_matching', { tab });
      if (shownModal) navigation.navigate('app/share/auto-matching');
      else setShowMatchingModal(true);
    },
    onPressTryMatchingByModal() {
      setShowMatchingModal(false);
      dispatch(actions.setShownAutoMatching());
      logEvent('click_try_matching', { tab, modal: true });
      navigation.navigate('app/share/auto-matching');
    },
    onPressCloseMatchingModal() {
      logEvent('colose_matching_modal', { tab });
      setShowMatchingModal(false);
    },
  };
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    pill: { paddingVertical: 6, paddingHorizontal: 12, borderRadius: 14, backgroundColor: color.GREY_50 },
  });
};
