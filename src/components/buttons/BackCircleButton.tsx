import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ArrowLeftIcon } from '@/components/icons';
import { useClickLog } from '@/components/navigation/useClickLog';
import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';

type Props = {
  style?: StyleProp<ViewStyle>;
  /** In place of logging and going back. */
  onPress?: () => void;
};

/** The way back from a page without a header. It floats over the page's picture, where `style` puts it. */
export const BackCircleButton = ({ style, onPress }: Props) => {
  const navigation = useNavigation();
  const logClick = useClickLog();

  const back = () => {
    logClick('back');
    navigation.goBack();
  };

  return (
    <View style={style}>
      <Touchable label={Translator.t('general.btn.goBack')} hitSlop={6} style={styles.circle} onPress={onPress ?? back}>
        <ArrowLeftIcon style={styles.arrow} />
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  arrow: { width: 16, height: 16, color: Color.GREY_50 },
});
