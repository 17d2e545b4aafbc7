import { StyleSheet, View, type ActivityIndicatorProps } from 'react-native';
import { Spinner } from '@/components/Spinner';
import { Color } from '@/theme/colors';

/** Veils the picture that it stands in while a photo is on its way there. Touches pass through. */
export const PhotoSpinner = (props: Pick<ActivityIndicatorProps, 'size'>) => (
  <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.veil]}>
    <Spinner color={Color.WHITE} {...props} />
  </View>
);

const styles = StyleSheet.create({ veil: { justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.5)' } });
