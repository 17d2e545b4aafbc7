import { View } from 'react-native';
import type { DiscoveryItem } from '@/api/operations/discovery';
import { Touchable } from '@/components/buttons/Touchable';
import { Gradient } from '@/components/Gradient';
import { GoogleMapIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { isAndroid } from '@/platform/device';
import { Access } from '@/screens/spot/shared/Access';
import { FactChip } from '@/screens/spot/shared/FactChip';
import { PriceLine } from '@/screens/spot/shared/PriceLine';
import { useAppSelector } from '@/store/hooks';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = { item: DiscoveryItem; disabled: boolean; onPress: () => void };

/** What the card says of its spot. All of it opens the spot's page. */
export const SpotCardFooter = ({ item, disabled, onPress }: Props) => {
  const styles = useStyles();
  const { width } = useAppSize();
  const region = useAppSelector(({ entities }) => entities.regions[item.region_id]);
  const genre = useAppSelector(({ entities }) => entities.genres[item.genre_id]);
  return (
    <Touchable dim={1} disabled={disabled} style={styles.container} onPress={onPress}>
      <Gradient
        colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.3)', 'rgba(0,0,0,0.5)']}
        style={styles.gradient}
        pointerEvents="none"
      />
      <View style={[styles.row, styles.chips]}>
        {region && <FactChip onPhoto text={region.name} />}
        {genre && <FactChip onPhoto icon={genre.emoji} text={genre.name} maxWidth={width - (isAndroid ? 190 : 200)} />}
        {!!item.gm_rating && (
          <FactChip onPhoto icon={<GoogleMapIcon style={styles.ratingIcon} />} text={item.gm_rating.toFixed(1)} />
        )}
      </View>
      <Text type="Sys/Title4" color="GREY_50" numberOfLines={1}>
        {item.name}
      </Text>
      <View style={styles.row}>
        <View style={styles.facts}>
          <Access
            latitude={item.latitude}
            longitude={item.longitude}
            stationId={item.station_id}
            areaId={item.area_id}
            color="GREY_50"
          />
          <PriceLine
            priceDay={item.price_day}
            priceNight={item.price_night}
            priceOption={item.price_option}
            type="Sys/Caption2"
            color="GREY_50"
          />
        </View>
        <View style={styles.detail}>
          <Text type="Sys/Headline3" color="GREY_50">
            {Translator.t('general.term.detail')}
          </Text>
        </View>
      </View>
    </Touchable>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    container: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 12, paddingTop: 40, gap: 6 },
    gradient: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 },
    row: { flexDirection: 'row', alignItems: 'flex-end', gap: 6 },
    chips: { flexWrap: 'wrap' },
    ratingIcon: { width: 16, height: 16, color: color.GREY_50 },
    facts: { flex: 1, gap: 2 },
    detail: {
      justifyContent: 'center',
      minHeight: 28,
      paddingHorizontal: 12,
      borderRadius: 14,
      backgroundColor: 'rgba(0,0,0,0.5)',
    },
  });
};
