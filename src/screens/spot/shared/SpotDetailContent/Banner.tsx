import { View } from 'react-native';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

/** Tells that the spot has closed for good. */
export const Banner = () => {
  const styles = useStyles();
  return (
    <RowColumn style={styles.container}>
      <View style={styles.tag}>
        <Text type="Sys/Caption-Emphasis" color="CORAL_500">
          {Translator.t('general.term.closed')}
        </Text>
      </View>
      <Text type="Sys/Caption" color="GREY_50" style={styles.text}>
        {Translator.t('spot.main.banner.closedDesc')}
      </Text>
    </RowColumn>
  );
};

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    container: { gap: 12, paddingVertical: 12, paddingHorizontal: 20, backgroundColor: color.CORAL_600 },
    tag: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: radius.tiny, backgroundColor: color.GREY_50 },
    text: { flex: 1 },
  });
};
