/*
 * Fills a how-to sheet with a two-line instruction and an illustration of using a coupon. It takes
 * no props and reads only the app's width, from which the illustration is sized.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { HowToSheet } from '@/components/overlays/HowToSheet';
import type { SwipeablePanelHandle } from '@/components/overlays/SwipeablePanel';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';

export const CampaignSwipeablePanel = () => {
  const panelRef = useRef<SwipeablePanelHandle>(null);
  // The picture spans this full width and its height follows in the ratio 384 to 390: a width of
  // 390 gives 384, and 780 gives 768.
  const { width } = useAppSize();
  return (
    <HowToSheet panelRef={panelRef} title="クーポンの使い方" color={Color.NAPLES_YELLOW_500}>
      <Text color="GREY_50" textAlign="center" style={styles.text}>
        {'店員さんに画面を見せながら\n「クーポンを使う」をタップしましょう'}
      </Text>
      <Picture
        decorative
        source={require('@/assets/images/campaign/coupon-usage.png')}
        contentFit="contain"
        style={[styles.picture, { width, height: (width * 384) / 390 }]}
      />
    </HowToSheet>
  );
};

const styles = StyleSheet.create({
  text: { fontSize: 16, lineHeight: 24, fontWeight: 'bold' },
  picture: { alignSelf: 'center', marginTop: 32 },
});
