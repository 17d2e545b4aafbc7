import { useRef } from 'react';
import { API_BASE_URL } from '@/platform/config';
import { isAndroid } from '@/platform/device';
import { WebPane } from '@/platform/WebPane';
import { useAppSize } from '@/theme/useAppSize';
import { openUrl } from '@/utils/openUrl';

const VIEWPORT = 'width=device-width, user-scalable=no, initial-scale=0.9';

const setViewport = `
  const viewport = document.querySelector('meta[name=viewport]') ?? document.head.appendChild(document.createElement('meta'));
  viewport.name = 'viewport';
  viewport.content = '${VIEWPORT}';
`;

/** Android apps open each other with addresses that a browser doesn't know. */
const webAddress = (url: string) =>
  isAndroid ? url.replace(/^intent(?=:\/\/(www\.)?instagram\.com([/?#]|$))/, 'https') : url;

/** One Instagram post on a page that our backend makes for it. */
export const InstagramOembedView = ({ id }: { id: string }) => {
  const { width } = useAppSize();
  const hasLeft = useRef(false);
  const page = `${API_BASE_URL}/instagram_oembed/${encodeURIComponent(id)}`;

  /** The page itself loads one page from elsewhere, the post. What is asked for later is a link that was pressed. */
  const staysInside = (url: string) => {
    // An iPhone may end the page of an app that is out of sight: it then loads anew, and the post with it.
    if (url === page) hasLeft.current = false;
    if (!url || url === 'about:blank' || url.includes(id)) return true;
    if (!hasLeft.current) {
      hasLeft.current = true;
      return true;
    }
    openUrl(webAddress(url));
    return false;
  };

  return (
    <WebPane
      source={{ uri: page }}
      autoHeight={(width - 60) / width}
      injectedJavaScript={setViewport}
      onShouldStartLoadWithRequest={({ url }) => staysInside(url)}
    />
  );
};
