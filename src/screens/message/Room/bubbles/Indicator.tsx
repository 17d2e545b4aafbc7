import { View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Spinner } from '@/components/Spinner';
import { Translator } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';

type Props = { isLoading: boolean; failed: boolean; onPress: () => void };

/** Above the oldest message while there are older ones. As high whatever it shows, or the list would report its end anew. */
export const Indicator = ({ isLoading, failed, onPress }: Props) => (
  <View style={styles.place}>
    {isLoading ? (
      <Spinner />
    ) : (
      failed && <BorderButton type="info" text={Translator.t('offline.retry')} onClick={onPress} />
    )}
  </View>
);

const styles = createStyle({ place: { alignItems: 'center', justifyContent: 'center', height: 60 } });
