import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { FilterIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { ControlButton } from '@/screens/search/shared/ControlButton';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  /** From `countFilters`. */
  filterCount: number;
  /** The icon with a bubble, or with a label. */
  filterType: 'badge' | 'text';
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export const FilterButton = ({ filterCount, filterType, ...props }: Props) => {
  const active = filterCount > 0;
  const styles = useStyles(active);
  const count = filterCount < 100 ? filterCount : '99+';
  const label = Translator.t('general.term.filter') + (active ? `(${count})` : '');

  if (filterType === 'text') return <ControlButton Icon={FilterIcon} text={label} active={active} {...props} />;
  return (
    <Touchable label={label} hitSlop={10} {...props}>
      <View style={styles.box}>
        <FilterIcon style={styles.icon} />
        {active && (
          <View style={styles.bubble}>
            <Text type="Sf/ProText" color="GREY_50">
              {count}
            </Text>
          </View>
        )}
      </View>
    </Touchable>
  );
};

const useStyles = (active: boolean) => {
  const { color } = useTheme();
  return createStyle({
    box: { width: 20, height: 20 },
    icon: { color: active ? color.CORAL_400 : color.GREY_700 },
    bubble: {
      position: 'absolute',
      top: -5,
      right: -7,
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: 14,
      height: 14,
      paddingHorizontal: 2,
      borderRadius: 7,
      backgroundColor: color.CORAL_700,
    },
  });
};
