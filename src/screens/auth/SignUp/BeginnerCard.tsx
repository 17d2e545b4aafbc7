import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = { style?: StyleProp<ViewStyle>; onPress: () => void };

/** Leads to the guide for beginners. */
export const BeginnerCard = ({ style, onPress }: Props) => {
  const styles = useStyles();
  return (
    <Touchable style={[styles.card, style]} onPress={onPress}>
      <Picture decorative source={require('@/assets/images/beginner.png')} style={StyleSheet.absoluteFill} />
      <Text type="Sys/Caption2" color="GREY_700">
        {Translator.t('auth.signup.guide.title')}
      </Text>
      <Text type="Sys/Headline1" color="GREY_900" style={styles.description}>
        {Translator.t('auth.signup.guide.description')}
      </Text>
      <View style={styles.pill}>
        <Text type="Sys/Caption-Emphasis" color="GREY_50">
          {Translator.t('auth.signup.guide.viewGuide')}
        </Text>
        <ArrowRightIcon style={styles.arrow} />
      </View>
    </Touchable>
  );
};

const useStyles = () => {
  const { color, radius, spaceSize } = useTheme();
  const window = useAppSize();
  const width = window.width - 32;
  return createStyle({
    card: {
      justifyContent: 'center',
      alignItems: 'flex-start',
      width,
      minHeight: (width * 190) / 343,
      paddingVertical: 16,
      // The texts stand left of the picture.
      paddingLeft: 24,
      paddingRight: width * 0.4,
      borderRadius: radius.medium,
      overflow: 'hidden',
    },
    description: { marginTop: 8 },
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spaceSize.extraSmall,
      minHeight: 28,
      marginTop: 16,
      paddingHorizontal: spaceSize.regularSmall,
      borderRadius: 14,
      backgroundColor: color.CORAL_400,
    },
    arrow: { width: 12, height: 12, color: color.GREY_50 },
  });
};
