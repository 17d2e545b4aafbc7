import { View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { BorderButton } from '@/components/buttons/BorderButton';
import { LinkIcon, ShareAppIcon } from '@/components/icons';
import { showErrorBanner } from '@/components/lists/usePaging';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { copyText } from '@/platform/clipboard';
import { shareLinks } from '@/platform/share';
import type { PlanRecord } from '@/store/plan/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { AlertHelper } from '@/utils/AlertHelper';
import { PILVO_WEB } from '@/utils/urls';

export const LinkShare = ({ plan }: { plan: PlanRecord }) => {
  const url = `${PILVO_WEB}/plans/${plan.extId}`;

  async function copy() {
    logEvent('plan_copy', { plan_id: plan.id });
    if (await copyText(url)) AlertHelper.show('info', Translator.t('share.invitation.copiedUrl'));
    else showErrorBanner();
  }
  function share() {
    logEvent('plan_share', { plan_id: plan.id });
    shareLinks(url);
  }

  return (
    <>
      {!!plan.title && (
        <Text role="heading" type="Sys/Headline1" color="GREY_900" textAlign="center" numberOfLines={2}>
          {plan.title}
        </Text>
      )}
      <View aria-hidden style={styles.code}>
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
          onClick={copy}
        />
        <BorderButton
          type="info"
          icon={<ShareAppIcon style={styles.icon} />}
          text={Translator.t('general.term.share')}
          containerStyle={styles.button}
          onClick={share}
        />
      </RowColumn>
    </>
  );
};

const styles = createStyle({
  code: { alignSelf: 'center' },
  buttons: { gap: 12 },
  button: { flex: 1, gap: 6, borderRadius: 20 },
  icon: { width: 18, height: 18, color: Color.GREY_800 },
});
