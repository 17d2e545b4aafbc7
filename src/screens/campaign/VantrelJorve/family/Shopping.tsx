/*
 * Builds two bands about shopping near the tower: supermarket, streets and private stores, then a
 * map of nearby facilities. Spots and playlists come from the store's vantrelJorve state, and the
 * cards from the panels module cope with missing ones. The private stores are constant data
 * instead: StoreTiles shows a tile per kind and keeps the chosen kind in state, which opens
 * PrivateStoreModal and is cleared on closing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { logEvent } from '@/platform/analytics';
import { PrivateStoreModal } from '@/screens/campaign/VantrelJorve/family/PrivateStoreModal';
import { STORES, type StoreType } from '@/screens/campaign/VantrelJorve/family/stores';
import { Band, Beside, CardRow } from '@/screens/campaign/VantrelJorve/layout';
import { PickupPanel, PlaylistPanel, SpotCard } from '@/screens/campaign/VantrelJorve/panels';
import { Heading, Note, Paragraph, Serif, SubHeading } from '@/screens/campaign/VantrelJorve/typography';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';
import { VANTRELJORVE_SHOPPING_SUPERMARKET } from '@/utils/images';
import { eachSlice } from '@/utils/lists';
import { resizeImagePath } from '@/utils/resizeImagePath';

/**
 * `field` is the key in the store's state, `name` what is sent with the card's event. `as const`
 * keeps the fields literal, so that data[field] is typed as a spot.
 */
const STREETS = [
  { field: 'familyEkimaeSpot', name: 'ekimae_dori', resolution: 400 },
  { field: 'familyCaldrySpot', name: 'caldry', resolution: 300 },
] as const;

export const Shopping = () => {
  const data = useAppSelector((state) => state.vantrelJorve);
  // On a narrow phone the picture gives way, so that the label beside it keeps to one line.
  const side = Math.min(180, useAppSize().width - 196);
  // With 16 of padding at each edge of the band and a gap of 16, subtracting 196 leaves the label
  // 148: at a width of 360 the picture is 164, and 360 - 48 - 164 = 148. From 376 up the picture
  // stays at 180 and the label gets the rest.
  return (
    <>
      <Band ground="GOLD_25">
        <Heading
          title="買い物"
          lead={'タワーの敷地内には、スーパーマーケット。\n商店街には、旬を知りつくした個人店が並びます。'}
        />
        <Beside
          side="right"
          picture={
            <Picture decorative source={VANTRELJORVE_SHOPPING_SUPERMARKET} style={{ width: side, height: side }} />
          }
        >
          <Serif type="Headline1">スーパーマーケット</Serif>
          <Paragraph>
            敷地内にオープン予定。雨の日も、仕事帰りも、エレベーターを降りれば今夜の食材がそろいます。
          </Paragraph>
        </Beside>
        <SubHeading>活気ある商店街で、旬の食材を買い出し。</SubHeading>
        <CardRow>
          {STREETS.map(({ field, name, resolution }) => (
            <SpotCard
              key={name}
              spot={data[field]}
              resolution={resolution}
              footHeight={40}
              event="castry_shotengai"
              params={{ name }}
            >
              <Serif type="Caption-Emphasis">{data[field]?.name || ' '}</Serif>
            </SpotCard>
          ))}
        </CardRow>
        <SubHeading>商店街にある個人店</SubHeading>
        <StoreTiles />
        <Note>all image</Note>
        <PickupPanel
          spot={data.familyMerskSpot}
          image={resizeImagePath(data.familyMerskSpot?.image, 300)}
          size={[158, 190]}
          text="この街で長く愛されてきた和菓子の老舗。名物の焼きだんごと酒まんじゅうをはじめ、40種類を超えるお菓子が並びます。"
          event="castry_mersk"
        />
      </Band>
      <Band>
        <Heading title="周辺施設" lead="公園、コンビニ、病院。暮らしに必要なものが徒歩圏に。" />
        <PlaylistPanel
          playlist={data.familyVantrelMatome}
          title="ヴァントレル大阪ジョルヴ周辺施設"
          side={168}
          resolution={300}
          event="castry_vantrel"
        />
      </Band>
    </>
  );
};

const StoreTiles = () => {
  const [storeType, setStoreType] = useState<StoreType>();
  const open = (name: StoreType) => {
    logEvent('castry_private_store', { name });
    setStoreType(name);
  };
  const close = () => {
    // Logged only if a kind was chosen, so a close call that comes when nothing is open adds no
    // event.
    if (storeType) logEvent('castry_private_store_close');
    setStoreType(undefined);
  };
  // Eight kinds in slices of four give two rows. Object.keys is typed string[], hence the cast,
  // and returns these keys in the order STORES declares them, so that order is the order of the
  // tiles.
  return (
    <View style={styles.tiles}>
      {eachSlice(Object.keys(STORES) as StoreType[], 4).map((types, row) => (
        <CardRow key={row} gap={8}>
          {types.map((type) => (
            <Touchable key={type} style={styles.tile} onPress={() => open(type)}>
              <Picture decorative source={STORES[type].tile} style={StyleSheet.absoluteFill} />
              <View style={styles.veil}>
                <Serif type="Body3" color="GREY_50">
                  {STORES[type].label}
                </Serif>
                <ArrowRightIcon style={styles.arrow} />
              </View>
            </Touchable>
          ))}
        </CardRow>
      ))}
      <PrivateStoreModal type={storeType} onClose={close} />
    </View>
  );
};

/**
 * The picture is drawn first and fills the tile absolutely, so the veil, which follows it, lies on
 * top and darkens it under the light label. A tile's width comes from flex and its height from the
 * ratio: at a page width of 390 it is (390 - 32 - 24) / 4 = 83.5 square.
 */
const styles = StyleSheet.create({
  tiles: { gap: 8 },
  tile: { flex: 1, aspectRatio: 1 },
  veil: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  arrow: { width: 16, color: Color.GREY_50 },
});
