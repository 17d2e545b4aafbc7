import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import type { CardItem } from '@/screens/plan/spotResults/cardItem';
import { MarkedPicture } from '@/screens/search/shared/EvalCard';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = { item: CardItem; selected: boolean; onPress: (id: number) => void };

export const Card = ({ item, selected, onPress }: Props) => (
  <Touchable
    testID="spot-result"
    selected={selected}
    style={[styles.frame, selected && styles.selected]}
    onPress={() => onPress(item.id)}
  >
    <MarkedPicture item={item} />
    <View style={styles.footer}>
      <Text type="Sys/Caption-Emphasis" color="GREY_900" numberOfLines={1}>
        {item.title}
      </Text>
      <Text type="Sys/Caption2" color="GREY_700" numberOfLines={1}>
        {item.place}
      </Text>
    </View>
  </Touchable>
);

const styles = createStyle({
  frame: { borderWidth: 2, borderRadius: 10, borderColor: 'transparent', overflow: 'hidden' },
  selected: { borderColor: Color.CORAL_400 },
  footer: {
    gap: 3,
    minHeight: 49,
    padding: 8,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: Color.GREY_100,
  },
});
