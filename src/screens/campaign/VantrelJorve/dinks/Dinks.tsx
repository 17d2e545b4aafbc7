/*
 * Puts together one section of the campaign page: a green head, two blocks from sibling modules,
 * and a food-map block defined here. That last block reads one playlist from the store and offers
 * two ways out, a press on the writer's speech bubble and a press on the playlist panel. Both go
 * through useLogThenOpen with an event name of their own, the panel calling that hook itself.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { InstagramIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Triangle } from '@/components/Triangle';
import { outsideAddress } from '@/platform/config';
import { Access } from '@/screens/campaign/VantrelJorve/dinks/Access';
import { Art } from '@/screens/campaign/VantrelJorve/dinks/Art';
import { Band, SectionHead } from '@/screens/campaign/VantrelJorve/layout';
import { PlaylistPanel } from '@/screens/campaign/VantrelJorve/panels';
import { Heading, Serif } from '@/screens/campaign/VantrelJorve/typography';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { useTheme } from '@/theme/theme';
import { VANTRELJORVE_SECTION_DINKS } from '@/utils/images';

/** For couples without children. */
export const Dinks = () => (
  <>
    <SectionHead
      picture={VANTRELJORVE_SECTION_DINKS}
      title="Dinks"
      lead={'思い立ったら、すぐにおでかけ。\n休日は、ふたりでアートにひたる。'}
      ground="GREEN_50"
      color="GREEN_100"
    />
    <Access />
    <Art />
    <Jorve />
  </>
);

const Jorve = () => {
  // May be missing; PlaylistPanel accepts that and shows a space for the name, so no check is
  // needed here.
  const playlist = useAppSelector((state) => state.vantrelJorve.dinksJorveGourmetMatome);
  const open = useLogThenOpen();
  const { color } = useTheme();
  // The writer's account and text are fixed strings, so the bubble is complete and can be pressed
  // even while the playlist is missing.
  return (
    <Band ground="GREEN_50">
      <Heading title="ジョルヴグルメまとめマップ" />
      <Touchable role="link" dim={1} onPress={() => open.outside(outsideAddress('FOOD_WRITER'), 'castry_meshi_dialy')}>
        <RowColumn>
          <Picture decorative source={require('@/assets/images/campaign/food-writer.svg')} style={styles.avatar} />
          <Triangle pointing="left" color={Color.GREY_50} width={8} height={12} />
          <View style={styles.bubble}>
            <RowColumn style={styles.account}>
              <Serif type="Headline3" color="GREEN_100">
                jorve_gohan_nikki
              </Serif>
              <InstagramIcon style={{ width: 14, color: color.GREEN_100 }} />
            </RowColumn>
            <Serif type="Body3">年間400軒以上を食べ歩く私が、ジョルヴのおすすめグルメをご紹介します！</Serif>
          </View>
        </RowColumn>
      </Touchable>
      <PlaylistPanel playlist={playlist} side={158} event="castry_gourmet" />
    </Band>
  );
};

/**
 * The avatar's radius of 32 is half its side of 64, which makes it a circle. The bubble's GREY_50
 * must match the colour given to Triangle, or the tip no longer looks like part of the bubble.
 */
const styles = StyleSheet.create({
  avatar: { width: 64, height: 64, marginRight: 6, borderRadius: 32 },
  bubble: { flex: 1, gap: 4, padding: 12, borderRadius: 8, backgroundColor: Color.GREY_50 },
  account: { gap: 4 },
});
