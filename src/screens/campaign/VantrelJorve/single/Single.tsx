/*
 * Draws one long section of the district campaign, aimed at people living alone. Fixed copy and
 * pictures make up the riverside part, while the playlists of sports classes and restaurants come
 * from the store. Each part is its own component, stacked in order without a wrapper of its own,
 * so the screen around it decides the scrolling.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import { Triangle } from '@/components/Triangle';
import { Band, SectionHead, Sideways, WidePicture } from '@/screens/campaign/VantrelJorve/layout';
import { PlaylistPanel } from '@/screens/campaign/VantrelJorve/panels';
import { AccessToUmeda } from '@/screens/campaign/VantrelJorve/single/AccessToUmeda';
import { Interview } from '@/screens/campaign/VantrelJorve/single/Interview';
import { Heading, Serif, SubHeading } from '@/screens/campaign/VantrelJorve/typography';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { VANTRELJORVE_FENNOW_HEADER, VANTRELJORVE_SECTION_SINGLE } from '@/utils/images';

/**
 * Each entry is a remark and its speaker. The speaker serves as the React key as well, so no two
 * entries may share one.
 */
const VOICES = [
  ['都会の真ん中で、川風を感じて走れるのが最高です。', '（30代・会社員）'],
  ['土手に座って、鉄橋を渡るキャストリ電車を眺めています。', '（20代・大学院生）'],
  ['対岸に広がる梅田の夜景が、一日のごほうびです。', '（40代・デザイナー）'],
];

export const Single = () => (
  <>
    <SectionHead
      picture={VANTRELJORVE_SECTION_SINGLE}
      title="Single"
      lead={'どこへ行くにも、速くて便利。\nフェノウの川辺をひと走りしたら、\n商店街のなじみの店で、ひと息。'}
      ground="BLUE_50"
      color="BLUE_100"
    />
    <AccessToUmeda />
    <Fennow />
    <Sports />
    <Interview />
  </>
);

/**
 * Each voice is a bubble with a small triangle under it. Both are painted GREY_50, so that they
 * read as one speech balloon.
 */
const Fennow = () => (
  <Band ground="BLUE_75">
    <Heading title="フェノウの河川敷" />
    <WidePicture
      source={VANTRELJORVE_FENNOW_HEADER}
      strips={['梅田を間近に望みながら、', '大きな空と自然を楽しむ。']}
    />
    <SubHeading>地域の方の声</SubHeading>
    <Sideways>
      {VOICES.map(([comment, who]) => (
        <View key={who}>
          <View style={styles.bubble}>
            <Serif type="Body3">{comment}</Serif>
            <Serif type="Caption2" color="GREY_700" textAlign="right">
              {who}
            </Serif>
          </View>
          <View style={styles.tail}>
            <Triangle pointing="down" color={Color.GREY_50} width={14} height={10} />
          </View>
        </View>
      ))}
    </Sideways>
  </Band>
);

const Sports = () => {
  // The selector returns the whole slice, so a change to any part of it redraws this component.
  const { singleSportsMatome: sports, singleRestaurantMatome: restaurants } = useAppSelector(
    (state) => state.vantrelJorve,
  );
  // Two sides and 48 points add up to the screen's width: at 390 a side is (390 - 48) / 2 = 171.
  // Reading the size from a hook lets it follow a resized window.
  const side = (useAppSize().width - 48) / 2;
  // The skyline stands outside the band, so the outer view repeats the band's ground to put the
  // same blue behind the picture.
  return (
    <View style={{ backgroundColor: useTheme().color.BLUE_50 }}>
      <Band ground="BLUE_50">
        <Heading title="スポーツ系の習い事" lead="仕事帰りの1時間で、新しい趣味を見つけよう。" />
        <PlaylistPanel playlist={sports} side={side} event="castry_single_matome" params={{ type: 'sports' }} />
        <View style={styles.wideGap} />
        <Heading title="1人でも入りやすい飲食店" lead="カウンターの端で、ひとりの時間をゆっくり味わう。" />
        <PlaylistPanel
          playlist={restaurants}
          side={side}
          event="castry_single_matome"
          params={{ type: 'restaurant' }}
        />
      </Band>
      <Picture decorative source={require('@/assets/images/campaign/skyline.svg')} style={styles.skyline} />
    </View>
  );
};

/**
 * In a short remark, `space-between` with the minimum height pushes the speaker to the bubble's
 * foot; a longer one makes the bubble grow.
 */
const styles = StyleSheet.create({
  bubble: {
    justifyContent: 'space-between',
    width: 200,
    minHeight: 105,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Color.GREY_50,
  },
  tail: { marginLeft: 56 },
  wideGap: { height: 24 },
  // No hairline of blue shows between it and the white band below.
  skyline: { width: '100%', aspectRatio: 390 / 90, marginBottom: -1 },
});
