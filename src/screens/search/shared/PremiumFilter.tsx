import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Translator } from '@/i18n/Translator';
import { Chip, ChipRow } from '@/screens/search/shared/Chip';
import { formatFollowerCount } from '@/utils/numbers';

type Props = {
  isPremium: boolean;
  /** The spots found; left out while that isn't known. */
  count?: number;
  /** Also called for the side that is chosen already. */
  onPress: (isPremium: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/** Curated picks only, or all spots. */
export const PremiumFilter = ({ isPremium, count, onPress, style }: Props) => {
  const countLabel = count === undefined ? '' : formatFollowerCount(Translator.locale, count);
  const side = (value: boolean, label: string) => (
    <Chip
      role="radio"
      label={value === isPremium ? `${label} ${countLabel}` : label}
      checked={value === isPremium}
      style={styles.side}
      onPress={() => onPress(value)}
    />
  );
  return (
    <ChipRow style={style}>
      {side(true, Translator.t('search.searchSpot.premiumOnly'))}
      {side(false, Translator.t('general.term.all'))}
    </ChipRow>
  );
};

const styles = StyleSheet.create({ side: { flex: 1, minHeight: 32 } });
