import { useImperativeHandle, useRef, type Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { CARD_WIDTH, MapThumbCard, type MapThumbItem } from '@/screens/map/shared/MapThumbCard';
import { Color } from '@/theme/colors';

export type MapThumbListHandle = { moveToItem: (key: string) => void };

type Props = {
  ref?: Ref<MapThumbListHandle>;
  items: MapThumbItem[];
  selectedKey?: string;
  /** Whether the strip may say that there are no spots: not before the first answer, nor after a failure. */
  foundNothing?: boolean;
  onPressItem: (item: MapThumbItem) => void;
};

const MARGIN = 8;

/** The strip of cards above a map, one for each marker. Its shadow falls on what follows it. */
export const MapThumbList = ({ ref, items, selectedKey, foundNothing = true, onPressItem }: Props) => {
  const list = useRef<FlatList<MapThumbItem>>(null);

  useImperativeHandle(ref, () => ({
    moveToItem(key) {
      const index = items.findIndex((item) => item.key === key);
      if (index >= 0) list.current?.scrollToOffset({ offset: index * CARD_WIDTH });
    },
  }));

  return (
    <View testID="map-cards" style={styles.strip}>
      {items.length > 0 ? (
        <FlatList
          ref={list}
          horizontal
          data={items}
          renderItem={({ item }) => (
            <MapThumbCard item={item} selected={item.key === selectedKey} onPress={onPressItem} />
          )}
          getItemLayout={(_, index) => ({ index, length: CARD_WIDTH, offset: MARGIN + index * CARD_WIDTH })}
          initialNumToRender={7}
          windowSize={5}
          indicatorStyle="white"
          contentContainerStyle={styles.cards}
        />
      ) : (
        foundNothing && (
          <Text type="Sys/Caption" color="GREY_700" textAlign="center" style={styles.empty}>
            {Translator.t('map.empty')}
          </Text>
        )
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  strip: {
    zIndex: 1,
    justifyContent: 'center',
    height: 91,
    backgroundColor: Color.GREY_100,
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.15)',
  },
  cards: { paddingTop: 4, paddingHorizontal: MARGIN },
  empty: { paddingHorizontal: MARGIN },
});
