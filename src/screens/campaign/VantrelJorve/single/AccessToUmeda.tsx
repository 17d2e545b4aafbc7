/*
 * Shows how to reach Osaka-Umeda in the morning: a coloured tile for each train line, then a graph
 * beside a box with the number of trains. It holds no state and offers nothing to press. The tiles
 * and the graph's label are both made from MORNING_TRAINS, the number in the box from TRAIN_COUNT.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Triangle } from '@/components/Triangle';
import { Band, CardRow } from '@/screens/campaign/VantrelJorve/layout';
import { MORNING_TRAINS, TRAIN_COUNT } from '@/screens/campaign/VantrelJorve/single/morningTrains';
import { Heading, Note, Serif, SubHeading } from '@/screens/campaign/VantrelJorve/typography';
import { Color } from '@/theme/colors';

/**
 * The graph is a ready-made picture, so a change to MORNING_TRAINS reaches the tiles and the label
 * but not the drawing. The label joins each line with its count and 本, separated by 、, which puts
 * the figures into words.
 */
export const AccessToUmeda = () => (
  <Band ground="BLUE_50">
    <Heading title="梅田へのアクセス" />
    <Serif type="Body3" textAlign="center">
      「大阪梅田」駅まで3〜5分。通勤も快適です。
    </Serif>
    <SubHeading lead="すべてキャストリ「大阪梅田」駅にアクセスできます">
      ジョルヴに集結するキャストリ電鉄の3路線
    </SubHeading>
    <CardRow gap={6}>
      {MORNING_TRAINS.map(({ line, color }) => (
        <View key={line} style={[styles.tile, { backgroundColor: color }]}>
          <Serif type="Headline1" color="GREY_50">
            {line}
          </Serif>
        </View>
      ))}
    </CardRow>
    <View style={styles.twoLines}>
      <SubHeading>通勤時間にキャストリ「大阪梅田」駅へ行ける本数</SubHeading>
    </View>
    <RowColumn style={styles.trains}>
      <Picture
        label={MORNING_TRAINS.map(({ line, count }) => `${line} ${count}本`).join('、')}
        source={require('@/assets/images/campaign/umeda-tsukin-graph.png')}
        style={styles.graph}
      />
      <Triangle pointing="left" color={Color.GREY_50} width={10} height={14} />
      <View style={styles.box}>
        <Serif type="Headline3">朝7時〜朝9時</Serif>
        <Serif type="Title1" color="BLUE_100" style={styles.count}>
          {TRAIN_COUNT}
          <Serif type="Title3">本</Serif>
        </Serif>
      </View>
    </RowColumn>
    <Note>※2023年8月時点</Note>
  </Band>
);

/**
 * `box` has the same GREY_50 as the Triangle before it, so the two read as one speech bubble;
 * change both colours together.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 64 },
  twoLines: { alignSelf: 'center', width: 284 },
  trains: { justifyContent: 'center' },
  graph: { width: 159, height: 152, marginRight: 12 },
  box: {
    alignItems: 'center',
    paddingVertical: 16,
    paddingHorizontal: 22,
    borderRadius: 12,
    backgroundColor: Color.GREY_50,
  },
  count: { fontSize: 40, lineHeight: 48 },
});
