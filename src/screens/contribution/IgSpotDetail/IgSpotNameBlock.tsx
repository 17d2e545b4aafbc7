import { View } from 'react-native';
import type { IgSpotRecord } from '@/api/operations/igSpot';
import { Text } from '@/components/Text';
import { createStyle } from '@/theme/theme';
import { RegionTypes } from '@/utils/regions';

export const IgSpotNameBlock = ({ igspot: { name, prefecture, station_name } }: { igspot: IgSpotRecord }) => {
  const hasPrefecture = prefecture && prefecture.id !== RegionTypes.unselected;
  const place = [hasPrefecture && prefecture.name, station_name].filter(Boolean).join(' / ');
  return (
    <View style={styles.block}>
      <Text role="heading" type="Sys/Headline3" color="GREY_900" numberOfLines={1}>
        {name}
      </Text>
      {!!place && (
        <Text type="Sys/Caption" color="GREY_700" numberOfLines={1}>
          {place}
        </Text>
      )}
    </View>
  );
};

const styles = createStyle({ block: { flex: 1 } });
