import { render, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';
import { Translator } from '@/i18n/Translator';
import * as device from '@/platform/device';
import { SearchStatus } from '@/screens/plan/shared/mapSite';
import { MapSitePane } from '@/screens/plan/shared/MapSitePane';

const REAL_SITE = 'https://www.google.co.jp/maps/';
const STAND_IN = 'http://127.0.0.1:9300/maps';

test.each([
  { where: 'on a phone', seesPages: true, initialUrl: REAL_SITE, isShown: true },
  { where: 'in a browser', seesPages: false, initialUrl: STAND_IN, isShown: true },
  { where: 'in a browser', seesPages: false, initialUrl: REAL_SITE, isShown: false },
])(
  '$where the site $initialUrl is shown: $isShown; else the pane says why not',
  ({ seesPages, isShown, initialUrl }) => {
    jest.replaceProperty(device, 'seesPages', seesPages);
    render(<MapSitePane initialUrl={initialUrl} status={SearchStatus.other} onAddress={jest.fn()} />);
    expect(screen.UNSAFE_queryAllByType(WebView)).toHaveLength(isShown ? 1 : 0);
    expect(!!screen.queryByText(Translator.t('addIgspot.map.notInBrowser'))).toBe(!isShown);
  },
);
