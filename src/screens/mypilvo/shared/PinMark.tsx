import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';

/** For the corner of a pinned card's picture. */
export const PinMark = () => (
  <Picture
    label={Translator.t('a11y.pinned')}
    source={require('@/assets/images/white-pin-with-shadow.svg')}
    style={styles.pin}
  />
);

const styles = createStyle({ pin: { position: 'absolute', top: 4, right: 4, width: 24, height: 24 } });
