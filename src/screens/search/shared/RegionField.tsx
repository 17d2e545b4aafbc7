import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowDownIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

type Props = { name?: string; onPress: () => void; style?: StyleProp<ViewStyle> };

/** The line of a form that shows a prefecture and opens `RegionPicker`. */
export const RegionField = ({ name, onPress, style }: Props) => {
  const styles = useStyles();
  return (
    <Touchable
      label={name || Translator.t('searchFilter.selectRegion')}
      style={[styles.field, style]}
      onPress={onPress}
    >
      <Text type="Sys/Body3" color="GREY_900">
        {name}
      </Text>
      <ArrowDownIcon style={styles.arrow} />
    </Touchable>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    field: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: 48,
      paddingHorizontal: 16,
      borderRadius: radius.small,
      borderWidth: 1,
      borderColor: color.GREY_300,
      backgroundColor: color.GREY_50,
    },
    arrow: { width: 16, color: color.GREY_700 },
  });
};
