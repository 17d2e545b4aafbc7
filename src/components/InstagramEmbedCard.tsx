import { setting } from '@/platform/config';
import { WebPane } from '@/platform/WebPane';
import { Color } from '@/theme/colors';
import { instagramPath, POST_SITE } from '@/utils/instagram';
import { openUrl } from '@/utils/openUrl';

type Props = {
  embedHtml: string;
  /** So that the post's end can be scrolled out from under what floats over the card. */
  roomBelow?: number;
};

const SITE = `${POST_SITE}/`;

/** The markup is whatever another user has stored: nothing in it runs but what the Instagram site itself serves. */
const HOSTS = setting('INSTAGRAM_SCRIPT_HOSTS') || "'none'";
const POLICY = `script-src ${HOSTS}; frame-src ${HOSTS}; object-src 'none'; form-action 'none'`;

const pageAround = ({ embedHtml, roomBelow = 0 }: Props) => `<!doctype html>
<html>
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width">
    <meta http-equiv="Content-Security-Policy" content="${POLICY}">
    <base href="${SITE}" target="_blank">
  </head>
  <body style="background: ${Color.GREY_100}; padding-bottom: ${roomBelow}px"><div>${embedHtml}</div></body>
</html>`;

const isPartOfEmbed = (url: string) =>
  !url || url === 'about:blank' || /^\/($|p\/[\w-]+\/embed\/|reel\/)/.test(instagramPath(url) ?? '');

/** One Instagram post, in all the room that it is given. Its links open outside the app. */
export const InstagramEmbedCard = (props: Props) => (
  <WebPane
    source={{ html: pageAround(props), baseUrl: SITE }}
    onShouldStartLoadWithRequest={({ url }) => {
      if (isPartOfEmbed(url)) return true;
      openUrl(url);
      return false;
    }}
  />
);
