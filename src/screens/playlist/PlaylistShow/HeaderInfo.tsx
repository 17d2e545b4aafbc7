import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { usePlaylistDetail } from '@/screens/playlist/PlaylistShow/PlaylistDetailProvider';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { resizeImagePath } from '@/utils/resizeImagePath';

export const HeaderInfo = () => {
  const { playlist } = usePlaylistDetail();
  const areas = useAppSelector(({ entities }) => entities.areas);
  if (!playlist) return null;
  const areaLabel = playlist.area_ids.flatMap((id) => areas[id]?.name ?? []).join('/');
  return (
    <RowColumn style={styles.row}>
      <Picture decorative source={resizeImagePath(playlist.hero_image, 200)} style={styles.cover} />
      <View style={styles.texts}>
        <Text role="heading" type="Sys/Headline1" color="GREY_900">
          {playlist.title}
        </Text>
        <Text type="Sys/Caption" color="GREY_700" numberOfLines={1}>
          {areaLabel}
        </Text>
      </View>
    </RowColumn>
  );
};

const styles = StyleSheet.create({
  row: { gap: 16, paddingTop: 4, paddingHorizontal: 16, paddingBottom: 16 },
  cover: { width: 80, height: 80, borderRadius: 6, backgroundColor: Color.GREY_200 },
  texts: { flex: 1, gap: 6 },
});
