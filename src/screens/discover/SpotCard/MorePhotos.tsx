/*
 * Darkens the whole of its parent and puts a button with an icon and a text in the middle. It
 * fills the parent by absolute position, so the parent must have a size of its own.
 */
import { TouchableOpacity, View } from 'react-native';
import { MultiplePicturesIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

/** Lies over the last picture and leads to all of them. */
export const MorePhotos = ({ onPress }: { onPress: () => void }) => {
  const styles = useStyles();
  // With `box-none` the dark layer itself takes no touches: a press beside the button reaches
  // whatever lies beneath.
  return (
    <View pointerEvents="box-none" style={styles.overlay}>
      <TouchableOpacity role="button" activeOpacity={0.7} style={styles.button} onPress={onPress}>
        <MultiplePicturesIcon style={styles.icon} />
        <Text type="Sys/Headline3" color="GREY_50">
          {Translator.t('spot.swipe.morePhoto')}
        </Text>
      </TouchableOpacity>
    </View>
  );
};

/**
 * A hook because the icon's colour comes from the theme.
 */
const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    overlay: {
      position: 'absolute',
      width: '100%',
      height: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0,0,0,0.8)',
    },
    button: { alignItems: 'center', gap: 8 },
    icon: { width: 40, height: 40, color: color.GREY_50 },
  });
};
