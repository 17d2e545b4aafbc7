/*
 * Shows two groups of cards, children's lessons and railway lines, both cut into rows by eachSlice
 * from constant tables. The lesson cards are plain views in a strip that scrolls sideways. The
 * line cards can be pressed: a press stores that line's school picture in state, ZoomViewer at the
 * end of the band receives it, and closing the viewer clears it again.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { OpenLinkIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Band, CardRow, Sideways, WidePicture } from '@/screens/campaign/VantrelJorve/layout';
import { Heading, Serif, SubHeading } from '@/screens/campaign/VantrelJorve/typography';
import { ZoomViewer } from '@/screens/campaign/ZoomViewer';
import { createStyle, useTheme } from '@/theme/theme';
import { VANTRELJORVE_LESSON_HEADER } from '@/utils/images';
import { eachSlice } from '@/utils/lists';

/**
 * Category, school and drawing, in that order, since the map below takes them apart by position.
 * The ten entries in slices of five give two rows. School is the React key and has to stay unique
 * within a row; category can't serve, as 英語 occurs twice in the second one.
 */
const LESSONS = [
  ['野球', 'ジョルヴ\nリバースターズ', require('@/assets/images/campaign/lessons/baseball.svg')],
  ['サッカー', 'フェノウ\nジュニアFC', require('@/assets/images/campaign/lessons/football.svg')],
  ['プール', 'かわせみ\nスイミングクラブ', require('@/assets/images/campaign/lessons/swimming.svg')],
  ['アスレチック', 'こざるの森\n運動ひろば', require('@/assets/images/campaign/lessons/athletics.svg')],
  ['アート', 'アトリエ\nそらいろパレット', require('@/assets/images/campaign/lessons/art.svg')],
  ['ダンス', 'スタジオ\nジョルヴビート', require('@/assets/images/campaign/lessons/dance.svg')],
  ['バレエ', 'カルドリー\nバレエ教室', require('@/assets/images/campaign/lessons/ballet.svg')],
  ['英語', 'リトルリバー\nイングリッシュ', require('@/assets/images/campaign/lessons/english.svg')],
  ['英語', 'ジョルヴ駅前\nこども英会話', require('@/assets/images/campaign/lessons/english.svg')],
  ['アート', 'ねんどと絵の\nつくる教室', require('@/assets/images/campaign/lessons/art.svg')],
] as const;

/** Each line's label, its colour and the picture of its schools. */
const RAIL_LINES = [
  [
    'キャストリシルナ線\nキャストリ今津線\nキャストリ甲陽線沿い',
    '#0D6FB8',
    require('@/assets/images/campaign/castry-school-silunasen.png'),
  ],
  ['キャストリ宝塚線沿い', '#EE7700', require('@/assets/images/campaign/castry-school-takarazuka.png')],
  ['キャストリ京都線沿い', '#23AC38', require('@/assets/images/campaign/castry-school-kyoto.png')],
  ['Osaka Metro\n谷町線沿い', '#AA1B86', require('@/assets/images/campaign/castry-school-tanimachi.png')],
] as const;

export const Lesson = () => {
  // A number, because require gives a React Native picture as an asset id, and that is what
  // RAIL_LINES holds as its third item. Undefined means no picture is open.
  const [image, setImage] = useState<number>();
  const styles = useStyles();
  // The four entries of RAIL_LINES in slices of two make a two by two grid, whose cards share the
  // width through flex. The label is the key, so two lines with the same label in one row would
  // clash.
  return (
    <Band>
      <Heading title="子どもの習い事・学校" />
      <WidePicture
        source={VANTRELJORVE_LESSON_HEADER}
        strips={['個性と成長に合わせて選べる習い事。', '沿線には、学校もたくさん。']}
      />
      <SubHeading>習い事</SubHeading>
      <Sideways>
        <View style={styles.rows}>
          {eachSlice(LESSONS, 5).map((lessons, row) => (
            <CardRow key={row} gap={8}>
              {lessons.map(([category, school, drawing]) => (
                <View key={school} style={styles.lesson}>
                  <Picture decorative source={drawing} style={styles.drawing} />
                  <Serif type="Headline3" color="GOLD_100">
                    {category}
                  </Serif>
                  <Serif type="Caption2" textAlign="center">
                    {school}
                  </Serif>
                </View>
              ))}
            </CardRow>
          ))}
        </View>
      </Sideways>
      <SubHeading>沿線の学校</SubHeading>
      <View style={styles.rows}>
        {eachSlice(RAIL_LINES, 2).map((lines, row) => (
          <CardRow key={row} gap={8}>
            {lines.map(([label, borderTopColor, schools]) => (
              <Touchable key={label} style={styles.line} onPress={() => setImage(schools)}>
                <View style={[styles.corner, { borderTopColor }]} />
                <Serif type="Body3" textAlign="center" style={styles.label}>
                  {label}
                </Serif>
                <OpenLinkIcon style={styles.icon} />
              </Touchable>
            ))}
          </CardRow>
        ))}
      </View>
      <ZoomViewer image={image} onPressClose={() => setImage(undefined)} />
    </Band>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  // Shared by the lesson and line cards. `as const` keeps the two values as literals; widened to
  // string they would no longer fit the style types.
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;
  // The corner view has no size of its own: its top border of 16, coloured per line, meets a
  // transparent right border of 16 on a diagonal, which leaves a triangle in the card's top left.
  // Lesson cards have a fixed width, so a row takes 5 × 140 + 4 × 8 = 732 and needs the sideways
  // scroll on a phone.
  return createStyle({
    rows: { gap: 8 },
    lesson: { ...centred, gap: 4, width: 140, height: 130, backgroundColor: color.GOLD_25 },
    drawing: { width: 44, height: 44 },
    line: {
      ...centred,
      flex: 1,
      flexDirection: 'row',
      gap: 1,
      minHeight: 84,
      borderWidth: 1,
      borderColor: color.GREY_300,
    },
    corner: {
      position: 'absolute',
      top: 0,
      left: 0,
      borderTopWidth: 16,
      borderRightWidth: 16,
      borderRightColor: 'transparent',
    },
    label: { letterSpacing: -0.8 },
    icon: { width: 14, color: color.GREY_700 },
  });
};
