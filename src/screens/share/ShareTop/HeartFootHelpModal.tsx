/*
 * Builds a help dialog from a list of section names, and puts a sample of the counters under the
 * section about their colours.
 */
import { BorderButton } from '@/components/buttons/BorderButton';
import { Translator } from '@/i18n/Translator';
import { Counters } from '@/screens/share/parts/Counters';
import { HelpDialog, HelpSection, type DialogProps } from '@/screens/share/parts/HelpDialog';

/**
 * Each name needs two texts: `usage1` takes `share.help.usage1Title` and `share.help.usage1Text`.
 * `as const` keeps the names literal, so the types can tell these keys apart.
 */
const sections = ['usage1', 'usage2', 'aboutColorMark'] as const;

export const HeartFootHelpModal = ({ visible, onClose }: DialogProps) => (
  <HelpDialog share={0.85} visible={visible} onClose={onClose}>
    {sections.map((name) => (
      <HelpSection
        key={name}
        small
        title={Translator.t(`share.help.${name}Title`)}
        text={Translator.t(`share.help.${name}Text`)}
      >
        {name === 'aboutColorMark' && <Counters likeCount={40} visitedCount={40} isUpdatedLike isUpdatedVisited />}
      </HelpSection>
    ))}
    <BorderButton type="info" bold text={Translator.t('general.btn.close')} onClick={onClose} />
  </HelpDialog>
);
