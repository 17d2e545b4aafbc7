import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { SearchIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { HelpDialog, HelpSection, type DialogProps } from '@/screens/share/parts/HelpDialog';
import { createStyle, useTheme } from '@/theme/theme';

export const MatchingGuideModal = ({ visible, onStart, onClose }: DialogProps & { onStart: () => void }) => {
  const styles = useStyles();
  return (
    <HelpDialog visible={visible} onClose={onClose}>
      <SearchIcon style={styles.icon} />
      <HelpSection
        title={Translator.t('share.matching.title')}
        text={Translator.t('share.matching.follow')}
        note={Translator.t('share.matching.notBeNotifiedOther')}
      />
      <Button type="primary" text={Translator.t('general.btn.start')} onClick={onStart} />
      <Touchable hitSlop={10} onPress={onClose}>
        <Text type="Sys/Caption" color="GREY_700" textAlign="center" underline>
          {Translator.t('general.btn.cancel')}
        </Text>
      </Touchable>
    </HelpDialog>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({ icon: { alignSelf: 'center', width: 32, color: color.CORAL_400 } });
};
