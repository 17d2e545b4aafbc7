import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { MarkedPicture } from '@/screens/search/shared/EvalCard';
import { marksOf } from '@/screens/search/shared/spotResultCardItem';
import { selectEvaluate } from '@/store/evaluates/selectors';
import { useAppSelector } from '@/store/hooks';
import type { PlaylistEntry } from '@/store/playlist/records';
import { Color } from '@/theme/colors';
import type { Coordinates } from '@/utils/coordinates';
import { calcDisplayDistance, calcDistance } from '@/utils/distance';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = { item: PlaylistEntry; currentLocation?: Coordinates | null; onClick: (item: PlaylistEntry) => void };

export const PlaylistSpotCard = ({ item, currentLocation, onClick }: Props) => {
  // The table's ids are those of spots: an Instagram spot with the same number is another place.
  const evaluation = useAppSelector((state) => (item.isIgspot ? undefined : selectEvaluate(state, item.id)));
  return (
    <Touchable testID="playlist-spot" dim={0.8} style={styles.card} onPress={() => onClick(item)}>
      <MarkedPicture item={{ ...item, ...marksOf(evaluation), thumbnail: resizeImagePath(item.thumbnail, 400) }} />
      <View style={styles.texts}>
        <Text type="Sys/Caption-Emphasis" color="GREY_900" numberOfLines={1}>
          {`${item.closed ? Translator.t('general.term.closedBadge') : ''}${item.regionName}/${item.name}`}
        </Text>
        <Text type="Sys/Caption2" color="GREY_700" numberOfLines={1} style={styles.location}>
          {[distanceText(item, currentLocation), item.stationName].filter(Boolean).join(' / ') || item.areaName}
        </Text>
      </View>
    </Touchable>
  );
};

function distanceText({ position }: PlaylistEntry, from?: Coordinates | null) {
  if (!position || !from) return undefined;
  const metres = calcDistance(from.latitude, from.longitude, position.latitude, position.longitude);
  return Translator.t('general.text.fromHere', { distance: calcDisplayDistance(metres).join('') });
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: Color.GREY_50 },
  texts: { gap: 2, paddingVertical: 8, paddingHorizontal: 10 },
  location: { minHeight: 13 },
});
