import { useState, type Ref } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

/** In ms. A page that ends again this soon needs more than the phone has, and would begin anew for ever. */
const TOO_SOON = 10_000;

/** The system may end the page of an app that is out of sight, and its view stays blank: a new one takes its place. */
export const LastingWebView = ({ style, ...props }: WebViewProps & { ref?: Ref<WebView<object>> }) => {
  const [lostAt, setLostAt] = useState(0);
  const replace = () => {
    const now = Date.now();
    if (now - lostAt > TOO_SOON) setLostAt(now);
  };
  return (
    <WebView
      {...props}
      key={lostAt}
      onContentProcessDidTerminate={replace}
      onRenderProcessGone={replace}
      // Android crashes on a wholly opaque web view in a screen that is sliding. In a software layer, the other way out, it
      // shows no video, no map, and nothing of a view that is larger than the screen.
      style={[style, { opacity: 0.99 }]}
    />
  );
};
