/*
 * Lists what a review ticked, a check mark and a translated label for each. The choice is left to
 * checkedItems, which returns labels in the order of its table, whatever the order of the review's
 * fields.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { CheckIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { checkedItems, type Checks } from '@/screens/spot/shared/checkItems';
import { createStyle, useTheme } from '@/theme/theme';

type Props = { review: Checks; style?: StyleProp<ViewStyle> };

/** The ticked ones only; nothing at all when there is none. */
export const CheckItems = ({ review, style }: Props) => {
  const styles = useStyles();
  // A label counts once if one or more of its names is true. A review with isWifi and isSlowly set
  // gives itemRelax, then itemWifi. Labels are thus unique and can serve as keys, and each also
  // ends a translation key, as in spot.addReview.itemWifi.
  const items = checkedItems(review);
  if (items.length === 0) return null;
  return (
    <View style={[styles.items, style]}>
      {items.map((item) => (
        <RowColumn key={item} style={styles.item}>
          <CheckIcon style={styles.mark} />
          <Text type="Sys/Caption" color="GREY_700">
            {Translator.t(`spot.addReview.${item}`)}
          </Text>
        </RowColumn>
      ))}
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    items: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
    item: { gap: 4 },
    mark: { width: 16, height: 16, color: color.CORAL_400 },
  });
};
