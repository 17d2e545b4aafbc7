import { WebPane } from '@/platform/WebPane';
import { Color } from '@/theme/colors';
import { instagramPath, POST_SITE } from '@/utils/instagram';
import { openUrl } from '@/utils/openUrl';

type Props = {
  /** The post's, in whatever form another user has stored it. */
  address: string;
  /** So that the post's end can be scrolled out from under what floats over the card. */
  roomBelow?: number;
};

const SITE = `${POST_SITE}/`;

/**
 * The backend has markup of the post too, but that is what another user's device has sent: it could fill the card with
 * any page. Of what they stored only the post's code gets in here.
 */
function postIn(address: string) {
  const path = /\/(p|reel)\/[\w-]+/.exec(address)?.[0];
  if (!path) return '';
  const post = `${POST_SITE}${path}/`;
  return `<blockquote class="instagram-media" data-instgrm-captioned data-instgrm-version="14" data-instgrm-permalink="${post}">
      <a href="${post}">Instagram</a>
    </blockquote>
    <script async src="${SITE}embed.js"></script>`;
}

const pageAround = ({ address, roomBelow = 0 }: Props) => `<!doctype html>
<html>
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width">
    <base href="${SITE}" target="_blank">
  </head>
  <body style="background: ${Color.GREY_100}; padding-bottom: ${roomBelow}px"><div>${postIn(address)}</div></body>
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
