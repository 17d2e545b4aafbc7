import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhotoSpinner } from '@/components/pictures/PhotoSpinner';
import { Picture } from '@/components/pictures/Picture';
import { useAppSelector } from '@/store/hooks';
import { selectArePhotosComing } from '@/store/incomingPhotos/slice';
import { PLAN_FORM } from '@/store/plan/planForm/slice';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = {
  uri?: string;
  /** Lies over its lower edge. */
  children?: ReactNode;
};

/** A plan's cover as the forms show it. */
export const CoverPreview = ({ uri, children }: Props) => {
  const styles = useStyles();
  const isPhotoComing = useAppSelector((state) => selectArePhotosComing(state, PLAN_FORM));
  return (
    <View testID="cover-preview" style={styles.cover}>
      <Picture decorative source={uri} style={StyleSheet.absoluteFill} />
      {isPhotoComing && <PhotoSpinner />}
      {children}
    </View>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  const { width } = useAppSize();
  return createStyle({
    cover: {
      justifyContent: 'flex-end',
      alignSelf: 'center',
      // Safari would take the height from the width before the margins.
      width: width - 32,
      aspectRatio: 358 / 200,
      borderRadius: radius.small,
      overflow: 'hidden',
      backgroundColor: color.GREY_100,
    },
  });
};
