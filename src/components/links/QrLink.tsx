import { View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { BorderButton } from '@/components/buttons/BorderButton';
import { LinkIcon, ShareAppIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { copyAndTell } from '@/platform/copyAndTell';
import { shareLinks } from '@/platform/share';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = { url: string; logCopy: () => void; logShare: () => void };

/** An address to hand out: as a QR code, as text, and with buttons that copy and share it. */
export const QrLink = ({ url, logCopy, logShare }: Props) => (
  <View style={styles.link}>
    <View accessible role="img" aria-label={Translator.t('a11y.qrCode')} style={styles.code}>
      <QRCode value={url} size={200} />
    </View>
    <Text selectable type="Sys/Caption2" color="GREY_700" textAlign="center">
      {url}
    </Text>
    <RowColumn style={styles.buttons}>
      <BorderButton
        type="info"
        icon={<LinkIcon style={styles.icon} />}
        text={Translator.t('general.btn.copy')}
        containerStyle={styles.button}
        onClick={() => {
          logCopy();
          copyAndTell(url, Translator.t('share.invitation.copiedUrl'));
        }}
      />
      <BorderButton
        type="info"
        icon={<ShareAppIcon style={styles.icon} />}
        text={Translator.t('general.term.share')}
        containerStyle={styles.button}
        onClick={() => {
          logShare();
          shareLinks(url);
        }}
      />
    </RowColumn>
  </View>
);

const styles = createStyle({
  link: { alignSelf: 'stretch', gap: 16 },
  code: { alignSelf: 'center' },
  buttons: { gap: 12 },
  button: { flex: 1, gap: 6, paddingHorizontal: 4, borderRadius: 20 },
  icon: { width: 18, color: Color.GREY_800 },
});
