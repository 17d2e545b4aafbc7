import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { WebPane } from '@/platform/WebPane';
import { WebPane as BrowserPane } from '@/platform/WebPane.web';

it.each([
  ['lets a page move on the web by itself, and open outside the app only what `openUrl` takes', undefined],
  ['does so too where a screen has a filter of its own', () => true],
])('%s', (_, ownFilter) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue();
  const partner = <WebPane source={{ uri: 'https://partner.example/' }} onShouldStartLoadWithRequest={ownFilter} />;
  const pane = render(partner).UNSAFE_getByType(WebView);
  const { onShouldStartLoadWithRequest, originWhitelist, setSupportMultipleWindows } = pane.props;
  // Otherwise the library opens some addresses past the filter.
  expect([originWhitelist, setSupportMultipleWindows]).toEqual([['*'], false]);

  const loads = (url: string) => onShouldStartLoadWithRequest({ url });
  expect(['https://partner.example/2', 'about:srcdoc', ''].map(loads)).toEqual([true, true, true]);
  expect(['intent://pay', 'someapp:pay', 'tel:110'].map(loads)).toEqual([false, false, false]);
  expect(openURL.mock.calls).toEqual([['tel:110']]);
});

it('puts a new view in place of one whose page the system has ended, unless that ends at once too', () => {
  jest.useFakeTimers();
  render(<WebPane source={{ uri: 'https://partner.example/' }} />);
  const isReplaced = (event: string) => {
    const lost = screen.UNSAFE_getByType(WebView);
    fireEvent(lost, event);
    return screen.UNSAFE_getByType(WebView) !== lost;
  };
  expect(isReplaced('renderProcessGone')).toBe(true);
  expect(isReplaced('renderProcessGone')).toBe(false);
  jest.advanceTimersByTime(60_000);
  expect(isReplaced('contentProcessDidTerminate')).toBe(true);
});

it('opens what is linked in an embedded video outside the app', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue();
  const video = { html: '<iframe></iframe>' };
  const pane = render(<WebPane source={video} opensLinksOutside />).UNSAFE_getByType(WebView);
  pane.props.onOpenWindow({ nativeEvent: { targetUrl: 'https://video.example/channel' } });
  expect(openURL).toHaveBeenCalledWith('https://video.example/channel');
});

it('moves in a browser with the screen around it, or scrolls by itself where its height is unknown', () => {
  const listeners = { addEventListener: jest.fn(), removeEventListener: jest.fn() };
  Object.assign(globalThis, { location: new URL('https://pilvo.example/'), ...listeners });
  const frameOf = (uri: string) =>
    render(<BrowserPane autoHeight source={{ uri }} />).UNSAFE_getByType('iframe' as never).props;
  expect(frameOf('/post').scrolling).toBe('no');
  expect(frameOf('https://api.example/post').scrolling).not.toBe('no');
});
