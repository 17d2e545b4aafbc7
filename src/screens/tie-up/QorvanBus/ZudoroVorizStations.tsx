/*
 * Lists bus stops under the headings of their routes and narrows them as the reader types. The
 * search text is kept here and handed to a selector, which returns the routes that still have
 * matching stops. These are flattened into one run of rows, because `FlashList` takes a flat
 * array. The search field stands outside the list and so stays in place, whereas the introduction
 * with the route map scrolls along.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { SearchField } from '@/components/forms/SearchField';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { SpotImageModal } from '@/components/pictures/SpotImageModal';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { selectQorvanStationGroups } from '@/screens/tie-up/QorvanBus/stationGroups';
import { StopCard } from '@/screens/tie-up/QorvanBus/StopCard';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';

/** The port city's bus stops, by route. */
export const ZudoroVorizStations = () => {
  const [text, setText] = useState('');
  // The text goes in as typed, and the selector evens out width, case and kana on both sides:
  // 'ＢＵＳ' finds 'bus', and 'バス' finds 'ばす'. Its result is memoised on the evened text, so going
  // from 'Ａ' to 'a' gives back the same array.
  const sections = useAppSelector((state) => selectQorvanStationGroups(state, text));
  // Each route is followed by its own stops, so routes with 3 and 2 stops make 7 rows. A route
  // still has its `data`, and that property is what tells the two kinds of row apart below; a stop
  // must never gain one of that name. Keys don't clash either: a route has '0', its fourth stop
  // '0/3'.
  const rows = sections.flatMap((section) => [section, ...section.data]);
  return (
    <Page header={<BasicHeader title={Translator.t('campaign.siluna.busStopList')} />}>
      <SearchField
        value={text}
        placeholder={Translator.t('campaign.siluna.searchByBusStopName')}
        onChangeText={setText}
      />
      <FlashList
        data={rows}
        keyExtractor={({ key }) => key}
        getItemType={(row) => ('data' in row ? 'route' : 'stop')}
        renderItem={({ item }) =>
          'data' in item ? (
            <Text role="heading" type="Sys/Caption" color="GREY_700" style={styles.route}>
              {item.name}
            </Text>
          ) : (
            <StopCard item={item} />
          )
        }
        ListHeaderComponent={Introduction}
        contentContainerStyle={styles.list}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        // It would hold on to a row while the search takes others away above it.
        maintainVisibleContentPosition={{ disabled: true }}
      />
    </Page>
  );
};

/**
 * Handed to the list as a component, not as an element or an inline function. Its identity thus
 * stays the same while typing draws the screen again, and an open map isn't closed by a remount.
 * The strip is only a preview: pressing it opens a different, full picture.
 */
const Introduction = () => {
  const [isMapOpen, setMapOpen] = useState(false);
  return (
    <View style={styles.introduction}>
      <Text type="Sys/Caption" color="GREY_800">
        {Translator.t('campaign.siluna.busStopListDesc')}
      </Text>
      <Touchable onPress={() => setMapOpen(true)}>
        <Picture decorative source={require('@/assets/images/tie-up/siluna/route-map-strip.webp')} style={styles.map} />
        <View style={styles.enlarge}>
          <Text type="Sys/Caption-Emphasis" color="GREY_50">
            {Translator.t('campaign.siluna.viewLarger')}
          </Text>
        </View>
      </Touchable>
      <SpotImageModal
        visible={isMapOpen}
        url={require('@/assets/images/tie-up/siluna/route-map.webp')}
        onClick={() => setMapOpen(false)}
      />
    </View>
  );
};

/**
 * `enlarge` lies over the corner of the strip inside the same `Touchable`, so it is a hint and not
 * a button of its own.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 16 },
  introduction: { gap: 12, paddingTop: 8, paddingHorizontal: 16 },
  map: { width: '100%', aspectRatio: 358 / 140, borderWidth: 1, borderRadius: 16, borderColor: Color.GREY_300 },
  enlarge: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 13,
    backgroundColor: 'rgba(0,0,0,0.65)',
  },
  route: { marginTop: 16, paddingHorizontal: 16, paddingVertical: 6, backgroundColor: Color.GREY_100 },
});
