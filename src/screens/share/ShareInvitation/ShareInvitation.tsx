/*
 * Shows two cards for passing something on: the user's own ID and the app's download address. Each
 * card gets its own texts and two handlers, which end in the shared helpers `copy` and
 * `sendByLine`. Both helpers log the event first and then act, so a failed attempt is counted too.
 */
import { Header } from '@/components/headers/Header';
import { Page } from '@/components/page/Page';
import { Avatar } from '@/components/pictures/Avatar';
import { Picture } from '@/components/pictures/Picture';
import { withoutMarks } from '@/i18n/direction';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { copyAndTell } from '@/platform/copyAndTell';
import { InvitationCard } from '@/screens/share/ShareInvitation/InvitationCard';
import { useAppSelector } from '@/store/hooks';
import { createStyle, useTheme } from '@/theme/theme';
import { openUrl } from '@/utils/openUrl';
import { resizeImagePath } from '@/utils/resizeImagePath';
import { lineMessageUrl, PILVO_LP } from '@/utils/urls';

export const ShareInvitation = () => {
  const styles = useStyles();
  // The ID is shown with `ID: ` before it, but the copy button takes the bare ID, so that a paste
  // gives nothing else.
  const { display_name: userName, external_id: userId, image_uri } = useAppSelector(({ user }) => user.user);
  return (
    <Page header={<Header />} scroll style={styles.body}>
      <InvitationCard
        heading={Translator.t('share.invitation.tellYourId')}
        picture={<Avatar source={resizeImagePath(image_uri, 100)} size={32} />}
        label={userName}
        value={`ID: ${userId}`}
        copyLabel={Translator.t('share.invitation.copyId')}
        onPressCopy={() => copy('copy_id', userId, Translator.t('share.invitation.copiedId'))}
        onPressSend={() => sendByLine('share_id_by_line', getIdText(userName, userId))}
      />
      <InvitationCard
        heading={Translator.t('share.invitation.tellToFriend')}
        picture={<Picture decorative source={require('@/assets/images/pilvo-icon.png')} style={styles.appIcon} />}
        label={Translator.t('share.invitation.downloadUrl')}
        value={PILVO_LP}
        copyLabel={Translator.t('share.invitation.copyUrl')}
        onPressCopy={() => copy('copy_url', PILVO_LP, Translator.t('share.invitation.copiedUrl'))}
        onPressSend={() => sendByLine('share_url_by_line', Translator.t('share.invitation.sharedUrl'))}
      />
    </Page>
  );
};

/**
 * The end of the key is chosen at run time: an empty name gives
 * `share.invitation.sharedMessage.withNullName`, any other gives `withName`. A search for the
 * whole key will not find this use. The names of the two values are what the translations refer
 * to, so rename them only together.
 */
const getIdText = (display_name: string, PILVO_ID: string) =>
  withoutMarks(
    Translator.t(`share.invitation.sharedMessage.${display_name ? 'withName' : 'withNullName'}`, {
      display_name,
      PILVO_ID,
    }),
  );

/**
 * Two strings that are easy to swap: `text` is what gets copied, `copied` is the translated notice
 * about it.
 */
function copy(event: string, text: string, copied: string) {
  logEvent(event);
  copyAndTell(text, copied);
}

function sendByLine(event: string, message: string) {
  logEvent(event);
  // Only an `Error` has a message to show; for anything else the alert has its title alone.
  openUrl(lineMessageUrl(message), (error) =>
    alert(Translator.t('alert.accurredError'), error instanceof Error ? error.message : undefined),
  );
}

const useStyles = () => {
  const { color, radius } = useTheme();
  return createStyle({
    body: { gap: 32, paddingVertical: 24, paddingHorizontal: 16, backgroundColor: color.GREY_100 },
    appIcon: { width: 44, height: 44, borderRadius: radius.mediumSmall },
  });
};
