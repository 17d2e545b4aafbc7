import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon, FootIcon, LikePrimaryIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';

/** To a creator's own want-to-go and visited lists. */
export const PilvoOrVisitedButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable style={styles.bar} onPress={onPress}>
    <View style={styles.marks}>
      <LikePrimaryIcon style={styles.like} />
      <FootIcon style={styles.foot} />
    </View>
    <Text type="Sys/Body3" color="GREY_800" textAlign="center" numberOfLines={2} style={styles.label}>
      {Translator.t('influencers.viewWantToGoOrVisited')}
    </Text>
    <ArrowRightIcon style={styles.arrow} />
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Color.GREY_400,
  },
  marks: { width: 30, height: 24 },
  like: { width: 16, color: Color.CORAL_400 },
  foot: { position: 'absolute', right: 0, bottom: 0, width: 16, color: Color.NAPLES_YELLOW_400 },
  label: { flex: 1 },
  arrow: { width: 16, color: Color.GREY_700 },
});
