import { StyleSheet } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Dialog } from '@/components/overlays/Dialog';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';

type Props = { visible: boolean; title: string; paragraphs: string[]; onClose: () => void };

/** Thanks for something that was sent to the editors. */
export const ThanksModal = ({ visible, title, paragraphs, onClose }: Props) => (
  <Dialog visible={visible} swipe="up" onClose={onClose} style={styles.card}>
    <Text role="heading" color="GREY_900" textAlign="center" style={styles.title}>
      {title}
    </Text>
    {paragraphs.map((paragraph) => (
      <Text key={paragraph} color="GREY_900" textAlign="center" style={styles.paragraph}>
        {paragraph}
      </Text>
    ))}
    <Picture decorative source={require('@/assets/images/send_idea.svg')} style={styles.picture} />
    <BorderButton
      type="info"
      text={Translator.t('general.btn.close')}
      containerStyle={styles.close}
      onClick={onClose}
    />
  </Dialog>
);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8, width: 328, padding: 32 },
  title: { marginHorizontal: -16, marginBottom: 16, fontSize: 19, fontWeight: 'bold' },
  paragraph: { fontSize: 13, lineHeight: 19 },
  picture: { width: 252, height: 126, marginVertical: 12 },
  close: { paddingHorizontal: 56 },
});
