import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { create } from '@/api/client';
import { itemsOf, positionOf } from '@/api/replies';
import { Touchable } from '@/components/buttons/Touchable';
import { MapLineIcon } from '@/components/icons';
import { EasyMapMarker } from '@/components/map/MapMarker';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { AppMap } from '@/platform/AppMap';
import type { AppMapHandle } from '@/platform/AppMap.types';
import { inertIf } from '@/platform/browserPage';
import { useOwnMarks } from '@/screens/map/shared/useOwnMarks';
import { usePlaylistDetail } from '@/screens/playlist/PlaylistShow/PlaylistDetailProvider';
import { useAnswer } from '@/screens/playlist/PlaylistShow/useAnswer';
import { convertEasyMapItem, type EasyMapItem } from '@/store/playlist/records';
import { Color } from '@/theme/colors';

/** All spots on a map that doesn't move: a tap opens the one that does. */
export const PlaylistMapPreview = () => {
  const { mapRef, playlist, markers, onMapReady, onPressMap } = useInjection();
  if (!playlist) return null;
  const center = positionOf({ latitude: playlist.center_latitude, longitude: playlist.center_longitude });
  return (
    <View testID="map-preview" style={styles.frame}>
      <View aria-hidden {...inertIf(true)} style={styles.map}>
        <AppMap
          ref={mapRef}
          showsUserLocation
          initialRegion={center && { ...center, latitudeDelta: 0.01, longitudeDelta: 0.01 }}
          style={styles.map}
          onLayout={onMapReady}
          onMapReady={onMapReady}
        >
          {markers.map((item) => (
            <EasyMapMarker key={item.key} item={item} coordinate={item.coordinate} />
          ))}
        </AppMap>
      </View>
      <Touchable role="none" style={StyleSheet.absoluteFill} onPress={onPressMap} />
      <Touchable style={styles.button} onPress={onPressMap}>
        <MapLineIcon style={styles.icon} />
        <Text type="Sys/Headline3" color="GREY_50">
          {Translator.t('matome.zoomInOnMap')}
        </Text>
      </Touchable>
    </View>
  );
};

const edgePadding = { top: 50, right: 50, bottom: 50, left: 50 };
/** In ms. A map that has only just reported itself may not know its size yet. */
const SETTLING = 100;
/** The full map loads more spots than these piece by piece, as it is moved. */
const MOST_AT_ONCE = 200;
const NONE: EasyMapItem[] = [];

const useInjection = () => {
  const navigation = useAppNavigation();
  const { name: screen, params } = useAppRoute<'playlists/show'>();
  const { playlistId } = params;
  const { playlist, items, itemsCount } = usePlaylistDetail();
  const mapRef = useRef<AppMapHandle>(null);
  // The map's layout and ready events come in either order, and it can be framed only after both.
  const [reports, setReports] = useState(0);
  const mapItems = useAnswer(async () =>
    itemsOf((await create().Playlist.fetchPlaylistEasyMapItems(playlistId)).data.items, convertEasyMapItem),
  );
  const markers = useOwnMarks(mapItems ?? NONE);

  useEffect(() => {
    if (!reports || !mapItems?.length) return;
    const points = mapItems.map(({ coordinate }) => coordinate);
    const timer = setTimeout(
      () => mapRef.current?.fitToCoordinates(points, { edgePadding, animated: false }),
      SETTLING,
    );
    return () => clearTimeout(timer);
  }, [reports, mapItems]);

  return {
    mapRef,
    playlist,
    markers,
    onMapReady: () => setReports((count) => count + 1),
    onPressMap() {
      logEvent('show_map', { screen, playlist_id: playlistId });
      if (items.length === 0) return;
      const searchType = itemsCount > MOST_AT_ONCE ? 'display-range' : 'batch';
      navigation.navigate('common', { screen: 'playlist/map', params: { playlistId, searchType } });
    },
  };
};

const styles = StyleSheet.create({
  frame: { height: 230, backgroundColor: Color.GREY_200 },
  map: { flex: 1, pointerEvents: 'none' },
  button: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: Color.ORIENTAL_BLUE_500,
    boxShadow: '0 2px 6px rgba(0,0,0,0.2)',
  },
  icon: { color: Color.GREY_50 },
});
