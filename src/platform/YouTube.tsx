import { useRef } from 'react';
import type { WebView } from 'react-native-webview';

import { LastingWebView } from '@/platform/LastingWebView';
import {
  CALL_EVERY,
  LISTENING,
  playerAddress,
  usePauseWhenCovered,
  usePlayerMessages,
  type YouTubeProps,
} from '@/platform/youtubePlayer';
import { openUrl } from '@/utils/openUrl';
import { PILVO_WEB } from '@/utils/urls';

const pageAround = (videoId: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<body style="margin:0;background:#000">
<iframe src="${playerAddress(videoId)}" allow="fullscreen; encrypted-media" allowfullscreen style="position:fixed;width:100%;height:100%;border:0"></iframe>
<script>
  const calling = setInterval(() => frames[0].postMessage('${LISTENING}', '*'), ${CALL_EVERY});
  onmessage = ({ data }) => { clearInterval(calling); ReactNativeWebView.postMessage(String(data)); };
</script>`;

/** Fills its parent. Nothing plays until the user starts it. */
export const YouTube = ({ videoId, onChangeState }: YouTubeProps) => {
  const view = useRef<WebView<object>>(null);
  const hear = usePlayerMessages(onChangeState);
  usePauseWhenCovered((pause) => view.current?.injectJavaScript(`frames[0]?.postMessage('${pause}', '*'); true`));
  return (
    <LastingWebView
      ref={view}
      // The video site refuses to play in a page that has no address.
      source={{ html: pageAround(videoId), baseUrl: PILVO_WEB }}
      scrollEnabled={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      // The player's links ask for a new window, which an iPhone would open in place of the video.
      onOpenWindow={({ nativeEvent }) => openUrl(nativeEvent.targetUrl)}
      onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
    />
  );
};
