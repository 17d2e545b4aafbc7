import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { DiscoveryItem } from '@/api/operations/discovery';
import { Touchable } from '@/components/buttons/Touchable';
import { GoogleMapIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { isAndroid } from '@/platform/device';
import { Access } from '@/screens/spot/shared/Access';
import { PriceLine } from '@/screens/spot/shared/PriceLine';
import { useAppSelector } from '@/store/hooks';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = { item: DiscoveryItem; disabled: boolean; onPress: () => void };

/** What the card says of its spot. All of it opens the spot's page. */
export const SpotCardFooter = ({ item, disabled, onPress }: Props) => {
  const styles = useStyles();
  const region = useAppSelector(({ entities }) => entities.regions[item.region_id]);
  const genre = useAppSelector(({ entities }) => entities.genres[item.genre_id]);
  return (
    <Touchable dim={1} disabled={disabled} style={styles.container} onPress={onPress}>
      <LinearGradient
        colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.3)', 'rgba(0,0,0,0.5)']}
        style={styles.gradient}
        pointerEvents="none"
      />
      <View style={styles.row}>
        {region && <Chip>{region.name}</Chip>}
        {genre && (
          <Chip icon={<Text type="Sys/Caption">{genre.emoji}</Text>} textStyle={styles.genreName}>
            {genre.name}
          </Chip>
        )}
        {!!item.gm_rating && (
          <Chip icon={<GoogleMapIcon style={styles.ratingIcon} />}>{item.gm_rating.toFixed(1)}</Chip>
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

type ChipProps = { icon?: ReactNode; textStyle?: { maxWidth: number }; children: string };

const Chip = ({ icon, textStyle, children }: ChipProps) => {
  const styles = useStyles();
  return (
    <View style={styles.chip}>
      {icon}
      <Text type="Sys/Caption" color="GREY_50" numberOfLines={1} style={textStyle}>
        {children}
      </Text>
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  const { width } = useAppSize();
  return createStyle({
    container: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 12, paddingTop: 40, gap: 6 },
    gradient: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 },
    row: { flexDirection: 'row', alignItems: 'flex-end', gap: 6 },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      height: 20,
      paddingHorizontal: 8,
      borderRadius: 10,
      backgroundColor: 'rgba(0,0,0,0.3)',
    },
    genreName: { maxWidth: width - (isAndroid ? 190 : 200) },
    ratingIcon: { width: 16, height: 16, color: color.GREY_50 },
    facts: { flex: 1, gap: 2 },
    detail: {
      justifyContent: 'center',
      height: 28,
      paddingHorizontal: 12,
      borderRadius: 14,
      backgroundColor: 'rgba(0,0,0,0.5)',
    },
  });
};
