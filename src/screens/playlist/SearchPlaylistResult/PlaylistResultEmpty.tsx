import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { BookIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';

export const PlaylistResultEmpty = ({ onClickPrimary }: { onClickPrimary: () => void }) => (
  <View style={[styles.column, { paddingTop: useAppSize().height / 5 }]}>
    <BookIcon style={styles.icon} />
    <Text type="Sys/Headline2(2nd)" color="GREY_900" textAlign="center">
      {Translator.t('search.empty.mapNotFound')}
    </Text>
    <Button
      type="primary"
      text={Translator.t('general.btn.goBack')}
      containerStyle={styles.button}
      onClick={onClickPrimary}
    />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16, paddingHorizontal: 32 },
  icon: { width: 32, color: Color.GREY_700 },
  button: { alignSelf: 'stretch', height: 48, marginTop: 28 },
});
