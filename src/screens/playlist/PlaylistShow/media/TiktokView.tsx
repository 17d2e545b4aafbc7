import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isAndroid } from '@/platform/device';
import { WebPane } from '@/platform/WebPane';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';
import { useHasLasted } from '@/utils/useHasLasted';

/** In ms. The embeds are heavy: the screen's transition ends first. */
const DELAY = 1000;

const buildHtml = (embed: string) =>
  `<html><head><meta name="viewport" content="width=device-width"></head><body style="margin:0">${embed}</body></html>`;

type Props = { items?: string[]; style?: StyleProp<ViewStyle> };

/** Short videos. They stop when another screen covers this one; their frames stay, so that the page keeps its place. */
export const TiktokView = ({ items, style }: Props) => {
  const isShown = useHasLasted(useIsFocused(), DELAY);
  const width = useAppSize().width * (isAndroid ? 0.7 : 0.4);
  if (!items?.length) return null;
  return (
    <View style={[styles.videos, style]}>
      {items.map((embed, index) => (
        <View key={index} style={styles.card}>
          <View style={{ width, height: width * 2.3 }}>
            {isShown && (
              <WebPane source={{ html: buildHtml(embed) }} mediaPlaybackRequiresUserAction opensLinksOutside />
            )}
          </View>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  videos: { gap: 12 },
  card: { alignItems: 'center', borderRadius: 12, backgroundColor: Color.WHITE },
});
