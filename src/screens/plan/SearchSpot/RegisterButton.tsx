import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

/** Below a list's last row, so that it can be scrolled clear of the button. */
export const ROOM_FOR_BUTTON = 150;

/** Floats over the lists, and leads to the map site. */
export const RegisterButton = ({ onPress }: { onPress: () => void }) => {
  const styles = useStyles();
  return (
    <Touchable dim={0.9} style={styles.button} onPress={onPress}>
      <Text type="Sys/Caption" color="GREY_800" numberOfLines={1} style={styles.question}>
        {Translator.t('plan.addSched.selectMySpot.noSearchResults')}
      </Text>
      <Text type="Sys/Caption-Emphasis" color="ORIENTAL_BLUE_700" style={styles.action}>
        {Translator.t('plan.addSched.selectMySpot.addUnlistedSpots')}
      </Text>
      <ArrowRightIcon style={styles.arrow} />
    </Touchable>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return createStyle({
    button: {
      position: 'absolute',
      bottom: bottom + 16,
      alignSelf: 'center',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      maxWidth: '94%',
      height: 42,
      paddingHorizontal: 16,
      borderRadius: 21,
      backgroundColor: color.GREY_50,
      boxShadow: '0 2px 10px rgba(0,0,0,0.2)',
    },
    question: { flexShrink: 1 },
    action: { flexShrink: 0 },
    arrow: { width: 14, color: color.ORIENTAL_BLUE_700 },
  });
};
