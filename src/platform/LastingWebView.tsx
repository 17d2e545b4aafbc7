import { useState, type Ref } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

/** A page that needs more memory than there is would begin anew for ever: so many lost views within this time, in ms, end it. */
const MOST_LOST_VIEWS = 5;
const IN_A_ROW = 5 * 60_000;

/** The system may end the page of an app that is out of sight, and its view stays blank: a new one takes its place. */
export const LastingWebView = ({ style, ...props }: WebViewProps & { ref?: Ref<WebView<object>> }) => {
  const [losses, setLosses] = useState<number[]>([]);
  const replace = () => {
    const now = Date.now();
    const isHopeless = now - (losses.at(-MOST_LOST_VIEWS) ?? 0) < IN_A_ROW;
    if (!isHopeless) setLosses([...losses, now]);
  };
  return (
    <WebView
      {...props}
      key={losses.length}
      onContentProcessDidTerminate={replace}
      onRenderProcessGone={replace}
      // Android crashes on a wholly opaque web view in a screen that is sliding. In a software layer, the other way out, it
      // shows no video, no map, and nothing of a view that is larger than the screen.
      style={[style, { opacity: 0.99 }]}
    />
  );
};
