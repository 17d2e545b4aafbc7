/*
 * A square tile with a camera and a caption that tells the parent of a press; choosing the photo
 * is left to the parent.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { CameraIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle> };

/**
 * The arrow function drops the press event, so a handler with an optional parameter doesn't
 * receive it by accident.
 */
export const AddPhotoButton = ({ onPress, style }: Props) => (
  <Touchable style={[styles.tile, style]} onPress={() => onPress()}>
    <CameraIcon style={styles.icon} />
    <Text type="Sys/Caption2-Emphasis" color="GREY_700" textAlign="center">
      {Translator.t('spot.addReview.addPhoto')}
    </Text>
  </Touchable>
);

/**
 * Built once when the module loads, from the fixed palette and not from `useTheme`.
 */
const styles = createStyle({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: 88,
    height: 88,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Color.GREY_300,
    backgroundColor: Color.GREY_100,
  },
  icon: { width: 28, height: 28, color: Color.GREY_700 },
});
