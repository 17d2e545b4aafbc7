import { StyleSheet, View } from 'react-native';

import { YouTube } from '@/platform/YouTube';
import { Color } from '@/theme/colors';

type Props = {
  videoId: string;
  /** Width to height. */
  proportion: number;
  /** Left dark at each side of the player. */
  inset?: number;
  /** At the start, and each time it goes on after a pause. */
  onPlay?: () => void;
};

export const VideoBlock = ({ videoId, proportion, inset, onPlay }: Props) => (
  <View style={[styles.box, { aspectRatio: proportion, paddingHorizontal: inset }]}>
    <YouTube videoId={videoId} onChangeState={(state) => state === 'playing' && onPlay?.()} />
  </View>
);

const styles = StyleSheet.create({
  box: { width: '100%', borderRadius: 16, overflow: 'hidden', backgroundColor: Color.GREY_900 },
});
