import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ShareAppFillIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useAppSelector } from '@/store/hooks';
import type { FilterType } from '@/store/ui/userPage/slice';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = { filterType: FilterType; onPress: () => void; style?: StyleProp<ViewStyle> };

/** Names the version on show, and changes to the other. */
export const MutualFilterButton = ({ filterType, onPress, style }: Props) => {
  const isEnglish = useAppSelector(({ appParam }) => appParam.locale === 'en');
  const isMatched = filterType === 'matched';
  const label = Translator.t(isMatched ? 'share.label.common' : 'general.term.all');
  return (
    <Touchable label={label} style={[styles.button, isMatched && styles.matched, style]} onPress={onPress}>
      {isMatched && <ShareAppFillIcon style={styles.icon} />}
      {/* The English word doesn't fit beside the icon. */}
      {!(isMatched && isEnglish) && (
        <Text framed color={isMatched ? 'GREY_50' : 'CORAL_400'} style={styles.label}>
          {label}
        </Text>
      )}
    </Touchable>
  );
};

const styles = createStyle({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    width: 56,
    height: 56,
    borderRadius: 28,
    backgroundColor: Color.GREY_50,
    boxShadow: '0 2px 8px rgba(0,0,0,.2)',
  },
  matched: { backgroundColor: Color.CORAL_400 },
  icon: { width: 16, color: Color.GREY_50 },
  label: { fontSize: 13, fontWeight: 'bold' },
});
