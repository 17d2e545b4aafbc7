import { StyleSheet, View } from 'react-native';

import { RowColumn } from '@/components/RowColumn';
import { Centred } from '@/screens/tie-up/shared/Centred';

export const TitleWithDoubleLine = ({ title, color }: { title: string; color: string }) => {
  const strokes = (
    <>
      <View style={[styles.stroke, styles.short, { backgroundColor: color }]} />
      <View style={[styles.stroke, styles.long, { backgroundColor: color }]} />
    </>
  );
  return (
    <RowColumn style={styles.row}>
      <View style={styles.mark}>{strokes}</View>
      <Centred type="Sys/Headline3" color={color}>
        {title}
      </Centred>
      <View style={[styles.mark, styles.mirrored]}>{strokes}</View>
    </RowColumn>
  );
};

const styles = StyleSheet.create({
  row: { justifyContent: 'center', gap: 4 },
  mark: { width: 20, height: 20 },
  mirrored: { transform: [{ scaleX: -1 }] },
  stroke: { position: 'absolute', height: 2, borderRadius: 1 },
  short: { top: 13, left: 1, width: 10, transform: [{ rotate: '39deg' }] },
  long: { top: 9, left: 3, width: 17, transform: [{ rotate: '49deg' }] },
});
