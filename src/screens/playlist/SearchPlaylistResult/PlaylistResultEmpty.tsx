import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { BookIcon } from '@/components/icons';
import { EmptyWithIcon } from '@/components/lists/emptyViews';
import { Translator } from '@/i18n/Translator';
import { useAppSize } from '@/theme/useAppSize';

export const PlaylistResultEmpty = ({ onClickPrimary }: { onClickPrimary: () => void }) => (
  <EmptyWithIcon Icon={BookIcon} title="search.empty.mapNotFound" style={{ paddingTop: useAppSize().height / 5 }}>
    <Button
      type="primary"
      text={Translator.t('general.btn.goBack')}
      containerStyle={styles.button}
      onClick={onClickPrimary}
    />
  </EmptyWithIcon>
);

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', minHeight: 48, marginTop: 36 },
});
