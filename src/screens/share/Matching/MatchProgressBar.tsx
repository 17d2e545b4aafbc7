/*
 * Draws the waiting view of a search: an icon, a bar and a caption, centred in the space it gets.
 * It holds no state: the caller passes the progress, and the filled part of the bar is that share
 * of a fixed width.
 */
import { View } from 'react-native';
import { SearchIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

/**
 * Shared by the track and the fill: a progress of 0.5 gives a fill of 68, and 1 covers the track
 * exactly.
 */
const WIDTH = 136;

/** `progress` runs from 0 to 1. */
export const MatchProgressBar = ({ progress }: { progress: number }) => {
  const styles = useStyles();
  return (
    <View style={styles.view}>
      <SearchIcon style={styles.icon} />
      <View role="progressbar" aria-label={Translator.t('a11y.loading')} style={styles.track}>
        <View style={[styles.fill, { width: WIDTH * progress }]} />
      </View>
      <Text type="Sys/Caption" color="GREY_700" textAlign="center">
        {Translator.t('share.matching.lookingSimular')}
      </Text>
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
    icon: { width: 32, color: color.CORAL_400 },
    track: { width: WIDTH, borderRadius: 2, backgroundColor: color.GREY_50 },
    fill: { height: 4, borderRadius: 2, backgroundColor: color.CORAL_400 },
  });
};
