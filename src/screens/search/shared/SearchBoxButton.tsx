import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { SearchLineIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { Color } from '@/theme/colors';

/** Looks like a search box, and leads to the page that has the real one. It fills the rest of its row. */
export const SearchBoxButton = ({ placeholder, onPress }: { placeholder: string; onPress: () => void }) => (
  <Touchable style={styles.field} onPress={onPress}>
    <SearchLineIcon style={styles.icon} />
    <Text type="Sys/Body3" color="GREY_600" numberOfLines={1} style={styles.placeholder} {...shrinkToFit(placeholder)}>
      {placeholder}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: Color.GREY_100,
  },
  icon: { width: 16, color: Color.GREY_600 },
  placeholder: { flex: 1 },
});
