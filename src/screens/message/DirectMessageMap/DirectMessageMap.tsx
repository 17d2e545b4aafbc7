import { useRef } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { RightCloseHeader } from '@/components/headers/RightCloseHeader';
import { MapArea, regionAround } from '@/components/map/MapArea';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import type { AppMapHandle } from '@/platform/AppMap.types';
import { isAndroid } from '@/platform/device';
import { SpotMapMarker } from '@/screens/map/shared/SpotMapMarker';
import { SummaryStatusType } from '@/store/enums';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { DUMMY_IMAGE } from '@/utils/images';
import { openUrl } from '@/utils/openUrl';
import { resizeImagePath } from '@/utils/resizeImagePath';
import { googleMapsUrl } from '@/utils/urls';

const statuses = { like: SummaryStatusType.like, nope: SummaryStatusType.skipped, visited: SummaryStatusType.visited };

/** One spot on a map, for the screens that lie above the map tab. */
export const DirectMessageMap = () => {
  const { params } = useAppRoute<'direct-message/map'>();
  const { spotId, spotName, latitude, longitude, likeType, closed = false } = params;
  const map = useRef<AppMapHandle>(null);
  const coordinate = { latitude, longitude };
  const marker = {
    id: spotId,
    key: String(spotId),
    type: params.spotType,
    name: spotName,
    summary_status: likeType ? statuses[likeType] : SummaryStatusType.default,
    closed,
  };

  const openRoute = () => {
    logEvent('open_route_gmap');
    // The search wants some words even where the place's id decides.
    openUrl(googleMapsUrl({ ...params, name: spotName || 'a' }));
  };

  return (
    <Page safe="none" header={<RightCloseHeader disableSafeTop title={spotName} color={params.color} />}>
      <HorizontalDmMapThumbList
        name={spotName}
        picture={params.mainImage}
        closed={closed}
        onPress={() => map.current?.animateToRegion(regionAround(coordinate, 0.003))}
      />
      {/* The screen may be returned to with another spot, and a map takes its first region only once. */}
      <MapArea
        key={`${latitude},${longitude}`}
        mapRef={map}
        initialRegion={regionAround(coordinate)}
        onPressRoute={openRoute}
      >
        <SpotMapMarker selected disableRightIcon item={marker} coordinate={coordinate} />
      </MapArea>
    </Page>
  );
};

type ThumbProps = { name: string; picture?: string | null; closed: boolean; onPress: () => void };

/** The strip above the map, with the spot's card alone. */
const HorizontalDmMapThumbList = ({ name, picture, closed, onPress }: ThumbProps) => (
  <View style={styles.strip}>
    <Touchable style={styles.card} onPress={onPress}>
      <Picture decorative source={resizeImagePath(picture, 100) || DUMMY_IMAGE} style={styles.picture} />
      <Text color="GREY_900" textAlign="center" numberOfLines={1} style={styles.name}>
        {closed && Translator.t('general.term.closedBadge')}
        {name}
      </Text>
    </Touchable>
  </View>
);

const PICTURE_SIZE = isAndroid ? 50 : 60;
const CARD_SIZE_WIDTH = PICTURE_SIZE + 14;

const styles = createStyle({
  strip: { zIndex: 1, padding: 8, backgroundColor: Color.GREY_100, boxShadow: '0 3px 3px rgba(0, 0, 0, 0.15)' },
  card: { alignItems: 'center', gap: 4, width: CARD_SIZE_WIDTH },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 4, backgroundColor: Color.GREY_200 },
  name: { width: CARD_SIZE_WIDTH, fontSize: 10 },
});
