/*
 * Shows an ID behind a fixed prefix with a copy icon, and leaves the copying itself to the
 * caller's `onPress`.
 */
import { Touchable } from '@/components/buttons/Touchable';
import { DuplicateIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

export const IdRow = ({ id, onPress }: { id: string; onPress: () => void }) => (
  <Touchable accessibilityHint={Translator.t('general.btn.copy')} style={styles.row} onPress={onPress}>
    <Text type="Sys/Caption" color="GREY_700" numberOfLines={1} style={styles.text}>
      {`PILVO ID：${id}`}
    </Text>
    <DuplicateIcon style={styles.icon} />
  </Touchable>
);

/**
 * The text may shrink and the row is capped at its parent's width, so a long ID is cut to one line
 * and the icon stays in view.
 */
const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, maxWidth: '100%' },
  text: { flexShrink: 1 },
  icon: { width: 14, color: Color.GREY_700 },
});
