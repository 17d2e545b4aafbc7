import { useEffect, useRef } from 'react';
import { FlatList, View } from 'react-native';
import { PinIcon, SearchLineIcon, TrainIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { PlaceRow } from '@/screens/plan/SearchSpot/PlaceRow';
import { ROOM_FOR_BUTTON } from '@/screens/plan/SearchSpot/RegisterButton';
import type { PlanSearchSuggestItem, SuggestSection } from '@/store/plan/searchPlaces/selectors';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { DUMMY_IMAGE } from '@/utils/images';

type Presses = {
  onPressChoose: (item: PlanSearchSuggestItem) => Promise<unknown>;
  onPressSpot: (spotId: number) => void;
};

type Props = Presses & { text: string; sections: SuggestSection[] };

/** A section's title, or one of its entries. */
type Line = MessageKey | PlanSearchSuggestItem;

/** One letter may match thousands of stations, each of them twice: the list is windowed. */
export const Suggestions = ({ text, sections, ...presses }: Props) => {
  const list = useRef<FlatList<Line>>(null);
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [text]);
  return (
    <FlatList<Line>
      ref={list}
      data={sections.flatMap(({ title, data }) => [title, ...data])}
      keyExtractor={(line) => (typeof line === 'string' ? line : line.type + line.id)}
      renderItem={({ item: line }) =>
        typeof line === 'string' ? (
          <Text role="heading" type="Sys/Caption-Emphasis" color="GREY_800" style={styles.heading}>
            {Translator.t(line)}
          </Text>
        ) : (
          <PlanSearchSuggestCard item={line} {...presses} />
        )
      }
      ListFooterComponent={<View style={[styles.foot, sections.length > 0 && styles.rule]} />}
      initialNumToRender={14}
      windowSize={3}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
    />
  );
};

const icons = { 'search-area': SearchLineIcon, 'search-station': SearchLineIcon, station: TrainIcon, tabelog: PinIcon };

const PlanSearchSuggestCard = ({ item, onPressChoose, onPressSpot }: Presses & { item: PlanSearchSuggestItem }) => {
  const Icon = item.type !== 'spot' && icons[item.type];
  return (
    <PlaceRow
      badge={
        <View style={styles.badge}>
          {Icon ? (
            <Icon style={styles.icon} />
          ) : (
            <Picture decorative source={item.heroImage ?? DUMMY_IMAGE} style={picture} />
          )}
        </View>
      }
      name={item.name}
      nameLines={2}
      detail={item.address}
      searchesAround={item.type === 'search-area' || item.type === 'search-station'}
      onPress={item.type === 'spot' ? () => onPressSpot(item.id) : undefined}
      onPressPill={() => onPressChoose(item)}
    />
  );
};

const picture = { width: 32, height: 32, borderRadius: 16 };

const styles = createStyle({
  heading: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: Color.GREY_200,
    backgroundColor: Color.GREY_100,
  },
  badge: { ...picture, alignItems: 'center', justifyContent: 'center', backgroundColor: Color.GREY_100 },
  icon: { width: 18, color: Color.GREY_700 },
  foot: { height: ROOM_FOR_BUTTON },
  rule: { borderTopWidth: 1, borderColor: Color.GREY_200 },
});
