import { View } from 'react-native';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Touchable } from '@/components/buttons/Touchable';
import { SearchLineIcon, TrashIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

type Props = { label: string; onPress: () => void; onRemove: () => void };

/** An earlier search. Dragged to the left it shows the button that removes it. */
export const HistoryRow = ({ label, onPress, onRemove }: Props) => {
  const styles = useStyles();
  const remove = Translator.t('general.btn.delete');
  return (
    <Swipeable
      overshootRight={false}
      childrenContainerStyle={styles.cover}
      renderRightActions={() => (
        <Touchable label={remove} style={styles.remove} onPress={onRemove}>
          <TrashIcon style={styles.trash} />
        </Touchable>
      )}
    >
      <Touchable
        label={label || Translator.t('general.term.all')}
        accessibilityActions={[{ name: 'remove', label: remove }]}
        style={styles.row}
        onAccessibilityAction={onRemove}
        onPress={onPress}
      >
        <View style={styles.square}>
          <SearchLineIcon style={styles.icon} />
        </View>
        <Text type="Sys/Body3" color="GREY_900" numberOfLines={2} style={styles.label}>
          {label}
        </Text>
      </Touchable>
    </Swipeable>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    cover: { backgroundColor: color.GREY_50 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 56, paddingHorizontal: 16 },
    square: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 32,
      height: 32,
      borderRadius: radius.xsmall,
      backgroundColor: color.GREY_100,
    },
    icon: { width: 16, color: color.GREY_700 },
    label: { flex: 1 },
    remove: { alignItems: 'center', justifyContent: 'center', width: 72, height: 56, backgroundColor: color.RED },
    trash: { color: color.GREY_50 },
  });
};
