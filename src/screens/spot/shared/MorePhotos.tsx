import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon, MultiplePicturesIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  onPress: () => void;
  /** The opacity of the dark layer over the picture. */
  opacity?: number;
  withArrow?: boolean;
  tabIndex?: 0 | -1;
};

/** Lies over the last picture and leads to all of them. */
export const MorePhotos = ({ onPress, opacity = 0.8, withArrow, tabIndex }: Props) => {
  const styles = useStyles(opacity);
  return (
    <View pointerEvents="box-none" style={styles.overlay}>
      <Touchable tabIndex={tabIndex} style={styles.button} onPress={onPress}>
        <MultiplePicturesIcon style={styles.icon} />
        <RowColumn>
          <Text type="Sys/Headline3" color="GREY_50">
            {Translator.t('spot.swipe.morePhoto')}
          </Text>
          {withArrow && <ArrowRightIcon style={styles.arrow} />}
        </RowColumn>
      </Touchable>
    </View>
  );
};

const useStyles = (opacity: number) => {
  const { color } = useTheme();
  return createStyle({
    overlay: {
      position: 'absolute',
      width: '100%',
      height: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: `rgba(0,0,0,${opacity})`,
    },
    button: { alignItems: 'center', gap: 8 },
    icon: { width: 40, height: 40, color: color.GREY_50 },
    arrow: { width: 16, height: 16, color: color.GREY_50 },
  });
};
