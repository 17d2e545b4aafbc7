import { StyleSheet, View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { FilterIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';

type Props = { isPremium: boolean; onPressBack: () => void };

/** No spot was found: what else the user could try. */
export const ResultEmpty = ({ isPremium, onPressBack }: Props) => (
  <View style={styles.column}>
    <Text type="Sys/Headline2(2nd)" color="GREY_900" textAlign="center" style={styles.heading}>
      {Translator.t('search.searchSpot.spotNotFound')}
    </Text>
    {isPremium && (
      <Text type="Sys/Body3" color="GREY_700" textAlign="center">
        {Translator.t('search.searchSpot.switchAll')}
      </Text>
    )}
    <RowColumn style={styles.advice}>
      <FilterIcon style={styles.icon} />
      <Text type="Sys/Body3" color="GREY_700">
        {Translator.t(isPremium ? 'search.searchSpot.changeFilter' : 'search.searchSpot.tryChangingFilter')}
      </Text>
    </RowColumn>
    <BorderButton
      type="info"
      text={Translator.t('search.searchSpot.goback')}
      containerStyle={styles.button}
      onClick={onPressBack}
    />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 4, paddingVertical: 64, paddingHorizontal: 16 },
  heading: { marginBottom: 12 },
  advice: { gap: 4 },
  icon: { width: 16, color: Color.GREY_700 },
  button: { width: 240, minHeight: 48, marginTop: 28 },
});
