import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import type { NoticeItem } from '@/store/notices/slice';
import { Color } from '@/theme/colors';
import { dateFormat } from '@/utils/dates';
import { resizeImagePath } from '@/utils/resizeImagePath';

export const NoticeCard = ({ item, onPress }: { item: NoticeItem; onPress: () => void }) => {
  const day = item.date ? dateFormat(Translator.locale, item.date, 'yyyy/mm/dd') : '';
  return (
    <Touchable style={styles.card} onPress={onPress}>
      <Picture
        decorative
        source={resizeImagePath(item.thumb_url, 300) || require('@/assets/images/notification_dummy.png')}
        contentFit="contain"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text type="Sys/Body3" color="GREY_900">
          {item.title}
        </Text>
        <Text type="Sys/Caption" color="GREY_700">
          {day}
          {!item.checked && (
            <>
              ・<Text color="CORAL_400">未読</Text>
            </>
          )}
        </Text>
      </View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: Color.GREY_200,
  },
  picture: { width: 100, height: 100, borderRadius: 12 },
  texts: { flex: 1, gap: 8 },
});
