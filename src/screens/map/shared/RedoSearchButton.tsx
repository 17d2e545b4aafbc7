import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { mapRules } from '@/platform/mapRules';
import { Color } from '@/theme/colors';

type Props = { disabled?: boolean; onClick?: () => void; style?: StyleProp<ViewStyle> };

/** Only where a move doesn't search by itself. */
export const RedoSearchButton = ({ disabled, onClick, style }: Props) =>
  !mapRules.searchesAfterMove &&
  !disabled && (
    <Touchable hitSlop={8} style={[styles.pill, style]} onPress={onClick}>
      <Text type="Sys/Caption-Emphasis" color="ORIENTAL_BLUE_700">
        {Translator.t('map.redoSearchThisArea')}
      </Text>
    </Touchable>
  );

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 140,
    minHeight: 30,
    paddingHorizontal: 14,
    borderRadius: 15,
    backgroundColor: Color.GREY_50,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.2)',
  },
});
