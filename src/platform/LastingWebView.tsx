import { useState, type Ref } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

/** A page that needs more memory than there is would begin anew for ever. */
const MOST_LOST_VIEWS = 5;

/** The system may end the page of an app that is out of sight, and its view stays blank: a new one takes its place. */
export const LastingWebView = ({ style, ...props }: WebViewProps & { ref?: Ref<WebView<object>> }) => {
  const [lostViews, setLostViews] = useState(0);
  const replace = () => setLostViews(Math.min(lostViews + 1, MOST_LOST_VIEWS));
  return (
    <WebView
      {...props}
      key={lostViews}
      onContentProcessDidTerminate={replace}
      onRenderProcessGone={replace}
      // Android crashes on a wholly opaque web view in a screen that is sliding. In a software layer, the other way out, it
      // shows no video, no map, and nothing of a view that is larger than the screen.
      style={[style, { opacity: 0.99 }]}
    />
  );
};
