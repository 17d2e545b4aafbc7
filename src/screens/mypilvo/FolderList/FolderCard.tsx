import { View } from 'react-native';
import type { Folder } from '@/api/operations/myPilvo';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { DUMMY_IMAGE } from '@/utils/images';
import { resizeImagePath } from '@/utils/resizeImagePath';

const pictureOf = (address?: string) => (address === '' ? DUMMY_IMAGE : resizeImagePath(address, 200));

export const FolderCard = ({ item, onClick }: { item: Folder; onClick: (item: Folder) => void }) => (
  <Touchable style={styles.card} onPress={() => onClick(item)}>
    <View style={styles.upper}>
      <Text color="GREY_900" textAlign="center" numberOfLines={2} style={styles.name}>
        {item.name}
      </Text>
    </View>
    <View style={styles.lower}>
      {[0, 1].map((slot) => (
        <Picture key={slot} decorative source={pictureOf(item.thumbnails[slot])} style={styles.slot} />
      ))}
    </View>
  </Touchable>
);

const styles = createStyle({
  card: { aspectRatio: 1, borderRadius: 12, overflow: 'hidden', backgroundColor: Color.GREY_100 },
  upper: { height: '50%', justifyContent: 'center', paddingHorizontal: 12 },
  name: { fontSize: 13, fontWeight: 'bold' },
  lower: { height: '50%', flexDirection: 'row', gap: 1 },
  slot: { flex: 1, backgroundColor: Color.GREY_200 },
});
