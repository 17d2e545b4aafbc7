import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { CheckIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import type { CoverTemplateItem } from '@/store/plan/selectors';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = {
  item: CoverTemplateItem;
  selected: boolean;
  onPress: (item: CoverTemplateItem) => void;
  style?: StyleProp<ViewStyle>;
};

export const PlanTemplateImageCard = ({ item, selected, onPress, style }: Props) => (
  <Touchable
    role="radio"
    label={Translator.t('a11y.cover', { number: item.id })}
    selected={selected}
    style={[styles.card, style]}
    onPress={() => !selected && onPress(item)}
  >
    <Picture decorative source={item.uri} style={StyleSheet.absoluteFill} />
    {selected && (
      <View style={styles.veil}>
        <CheckIcon style={styles.check} />
      </View>
    )}
  </Touchable>
);

const styles = createStyle({
  card: { aspectRatio: 1, backgroundColor: Color.GREY_100 },
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
  check: { width: 42, height: 42, color: Color.WHITE },
});
