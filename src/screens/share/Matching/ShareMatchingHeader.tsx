/*
 * Draws the header of the matching screen, with a button to go back and one that opens a help
 * dialog. The dialog is rendered beside the bar and follows a single flag in the hook, which only
 * the open and close handlers change.
 */
import { useState } from 'react';
import { BorderButton } from '@/components/buttons/BorderButton';
import { HeaderBar, HeaderButton } from '@/components/headers/HeaderBar';
import { ArrowLeftIcon, HelpIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { HelpDialog, HelpSection, type DialogProps } from '@/screens/share/parts/HelpDialog';

export const ShareMatchingHeader = () => {
  const { goBack, onHelp, isVisible, closeHelp } = useInjection();
  return (
    <>
      <HeaderBar
        title={Translator.t('share.matching.automaticPreferenceMatching')}
        titleType="Sys/Headline3"
        left={<HeaderButton Icon={ArrowLeftIcon} label={Translator.t('general.btn.goBack')} onPress={goBack} />}
        right={<HeaderButton Icon={HelpIcon} label={Translator.t('share.label.help')} onPress={onHelp} />}
      />
      <MatchingHelpModal visible={isVisible} onClose={closeHelp} />
    </>
  );
};

/**
 * The button at the foot calls the same `onClose` that the dialog gets, so both ways of closing
 * end in the one handler that logs and hides.
 */
const MatchingHelpModal = ({ visible, onClose }: DialogProps) => (
  <HelpDialog visible={visible} onClose={onClose}>
    <HelpSection
      title={Translator.t('share.matching.calcMethod')}
      text={Translator.t('share.matching.showResults')}
      note={Translator.t('share.matching.matchRate')}
    />
    <BorderButton type="info" bold text={Translator.t('general.btn.close')} onClick={onClose} />
  </HelpDialog>
);

const useInjection = () => {
  const navigation = useAppNavigation();
  // The flag lives as long as the header is mounted, and a newly opened screen starts with the
  // help hidden.
  const [isVisible, setVisible] = useState(false);
  return {
    isVisible,
    // Wrapped in a function, so that nothing a press may pass on reaches the navigation.
    goBack: () => navigation.goBack(),
    onHelp() {
      logEvent('show_matching_help');
      setVisible(true);
    },
    closeHelp() {
      logEvent('close_matching_help');
      setVisible(false);
    },
  };
};
