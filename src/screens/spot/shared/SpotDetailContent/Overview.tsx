import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon, GoogleMapIcon } from '@/components/icons';
import { useClickLog } from '@/components/navigation/useClickLog';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Access } from '@/screens/spot/shared/Access';
import { chipShape, FactChip } from '@/screens/spot/shared/FactChip';
import { PriceLine } from '@/screens/spot/shared/PriceLine';
import type { SpotRecord } from '@/store/spots/records';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { hasPosition } from '@/utils/coordinates';
import { openUrl } from '@/utils/openUrl';
import { googleMapsUrl } from '@/utils/urls';

type Props = {
  spot: Pick<
    SpotRecord,
    'id' | 'name' | 'nameEng' | 'rating' | 'latitude' | 'longitude' | 'priceDay' | 'priceNight' | 'priceOption'
  > & {
    region?: { name: string };
    genres: { name: string; emoji: string }[];
    area?: { id: number };
    station?: { id: number };
    gmPlaceId?: string;
  };
  style?: StyleProp<ViewStyle>;
};

/** What kind of place it is and where, at a glance. */
export const Overview = ({ spot, style }: Props) => {
  const styles = useStyles();
  const { width } = useAppSize();
  const logClick = useClickLog();
  const onPressRoute = () => {
    logClick('googlemap_rating', { spot_id: spot.id });
    if (spot.gmPlaceId || hasPosition(spot)) openUrl(googleMapsUrl(spot));
  };

  const [genre] = spot.genres;
  return (
    <View style={[styles.container, style]}>
      <View style={styles.chips}>
        {!!spot.region?.name && <FactChip text={spot.region.name} />}
        {genre && <FactChip icon={genre.emoji} text={genre.name} maxWidth={width - 190} />}
        <Touchable role="link" hitSlop={8} style={[chipShape, styles.rating]} onPress={onPressRoute}>
          <GoogleMapIcon style={styles.icon} />
          <Text type="Sys/Caption" color="GREY_700">
            {spot.rating?.toFixed(1) ?? Translator.t('general.term.route')}
          </Text>
          <ArrowRightIcon style={styles.icon} />
        </Touchable>
      </View>
      <Text type="Sys/Title3" color="GREY_900" numberOfLines={2}>
        {spot.name}
      </Text>
      {!!spot.nameEng && (
        <Text type="Sys/Caption" color="GREY_700" numberOfLines={2}>
          {spot.nameEng}
        </Text>
      )}
      <Access
        latitude={spot.latitude}
        longitude={spot.longitude}
        stationId={spot.station?.id}
        areaId={spot.area?.id}
        color="GREY_700"
        withDistance
      />
      <PriceLine
        priceDay={spot.priceDay}
        priceNight={spot.priceNight}
        priceOption={spot.priceOption}
        type="Sys/Caption"
        color="GREY_700"
      />
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    container: { gap: 6 },
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
    rating: { borderWidth: 1, borderColor: color.GREY_300, backgroundColor: color.GREY_50 },
    icon: { width: 16, height: 16, color: color.GREY_700 },
  });
};
