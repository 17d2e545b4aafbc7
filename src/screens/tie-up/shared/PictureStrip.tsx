/*
 * Builds a sideways list in two layers. `Strip` works out the tile width, keys the items by id and
 * hands each item with that width to the caller's `renderItem`; `PictureStrip` uses it to draw
 * square playlist pictures that report their id when pressed.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import type { TieUpPlaylistRef } from '@/api/operations/partnerPages';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import { PLACEHOLDER, TILE_SHARE } from '@/screens/tie-up/shared/cardLook';
import { useAppSize } from '@/theme/useAppSize';
import { resizeImagePath } from '@/utils/resizeImagePath';

type StripProps<T> = { items: T[]; renderItem: (item: T, width: number) => ReactElement };

/** Scrolls sideways, from edge to edge of its `Section`. */
export function Strip<T extends { id: number }>({ items, renderItem }: StripProps<T>) {
  // Follows the window's width: at 390 a tile is 390 × 0.39 = 152.1 wide, so two tiles and part of
  // a third are in view.
  const width = useAppSize().width * TILE_SHARE;
  return (
    <FlatList
      horizontal
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderItem(item, width)}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    />
  );
}

/** Playlists by their pictures alone. */
export const PictureStrip = ({ items, onPress }: { items: TieUpPlaylistRef[]; onPress: (id: number) => void }) => (
  <Strip
    items={items}
    renderItem={({ id, title, hero_image }, width) => (
      <Touchable testID="picture-tile" label={title || Translator.t('general.term.matome')} onPress={() => onPress(id)}>
        <Picture decorative source={resizeImagePath(hero_image, 400)} style={[styles.tile, { width, height: width }]} />
      </Touchable>
    )}
  />
);

/**
 * The margin of -16 cancels the side padding of `Section`, so tiles scroll out to the band's
 * edges. The content's own padding of 16 brings the first tile back in line with the section's
 * title. The two numbers must change together with that padding.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -16 },
  content: { gap: 12, paddingHorizontal: 16 },
  tile: { borderRadius: 12, ...PLACEHOLDER },
});
