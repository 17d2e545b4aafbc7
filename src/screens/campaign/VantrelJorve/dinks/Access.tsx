/*
 * Shows how long the train takes from the local station to two destinations, one row for each. A
 * row has the starting station in a circle, the line with its travel time in the middle, and a
 * round photo of the destination. The rows come from a constant table, while the styles are built
 * in a hook because one colour comes from the theme.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Band } from '@/screens/campaign/VantrelJorve/layout';
import { Heading, Note, Serif } from '@/screens/campaign/VantrelJorve/typography';
import { createStyle, useTheme } from '@/theme/theme';

/**
 * `minutes` is the shortest time, then the longest, and is printed in that order, as in 27 ~ 29.
 * `to` serves as the row's key, in the label above the line and as the name over the photo.
 */
const RIDES = [
  { to: 'シルナ三宮', minutes: [27, 29], picture: require('@/assets/images/campaign/castry-access-to-siluna.jpg') },
  { to: '京都河原町', minutes: [43, 49], picture: require('@/assets/images/campaign/castry-access-to-kyoto.jpg') },
];

export const Access = () => {
  const styles = useStyles();
  return (
    <Band ground="GREEN_50">
      <Heading title="アクセス" lead="京都へもシルナへも一本。おでかけが、もっと気軽に。" />
      {RIDES.map(({ to, minutes: [shortest, longest], picture }) => (
        <RowColumn key={to}>
          <View style={styles.start}>
            <Serif framed type="Body3" color="GREY_50" textAlign="center" style={styles.station}>
              {'キャストリ\n｢ジョルヴ｣ 駅'}
            </Serif>
          </View>
          <View style={styles.way}>
            <Serif textAlign="center" style={styles.label}>{`キャストリ「${to}」駅まで`}</Serif>
            <Picture
              decorative
              source={require('@/assets/images/campaign/jorve-access-line.png')}
              style={styles.line}
            />
            <Serif type="Title1" textAlign="right" style={styles.time}>
              {shortest}
              <Serif type="Headline1"> ~ </Serif>
              {longest}
              <Serif type="Headline1"> 分</Serif>
            </Serif>
          </View>
          <View>
            <Picture decorative source={picture} style={styles.destination} />
            <View style={styles.veil}>
              <Serif framed type="Headline1" color="GREY_50">
                {to}
              </Serif>
            </View>
            <Serif type="Caption2" color="GREY_700" style={styles.image}>
              image
            </Serif>
          </View>
        </RowColumn>
      ))}
      <Note>{'\n※特急利用時の所要時間'}</Note>
    </Band>
  );
};

/**
 * Without `as const` the two values would widen to plain strings and no longer fit the style types
 * once spread.
 */
const useStyles = () => {
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;
  // `way` takes the width left between the circle of 80 and the photo of 100. Each round shape has
  // a radius of half its side, and `veil` repeats the photo's radius so that its shade stays
  // within the circle and the pale name can be read. The `image` note hangs outside the corner and
  // comes after the veil, so it isn't darkened.
  return createStyle({
    start: { ...centred, width: 80, height: 80, borderRadius: 40, backgroundColor: useTheme().color.GREEN_100 },
    // At its type's own size the station's name is wider than the circle.
    station: { fontSize: 11, lineHeight: 17 },
    way: { flex: 1, gap: 4, paddingTop: 24 },
    label: { letterSpacing: -0.6 },
    line: { width: '100%', height: 2 },
    time: { paddingRight: 8 },
    destination: { width: 100, height: 100, borderRadius: 50 },
    veil: { ...StyleSheet.absoluteFill, ...centred, borderRadius: 50, backgroundColor: 'rgba(0,0,0,0.3)' },
    image: { position: 'absolute', right: -6, bottom: -10 },
  });
};
