import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DiscoverySearchType } from '@/api/enums';
import { Translator } from '@/i18n/Translator';
import { findUser, showAllowLocation } from '@/platform/location';
import { DiscoverContent } from '@/screens/discover/DiscoverContent/DiscoverContent';
import { changeSearchType } from '@/store/discovery/changeSearchType';
import { fakeBackend } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';

test('a near deck without a position asks for it when it is to load again', async () => {
  fakeBackend();
  const store = testStore();
  store.dispatch(changeSearchType(DiscoverySearchType.Geometry, 0));
  renderScreen(<DiscoverContent />, { store });
  fireEvent(screen.getByLabelText(Translator.t('a11y.loading')), 'layout', {
    nativeEvent: { layout: { height: 700 } },
  });
  fireEvent.press(await screen.findByText(Translator.t('reload.retry')));
  await waitFor(() => expect(showAllowLocation).toHaveBeenCalledTimes(1));
  expect(findUser).toHaveBeenCalledTimes(1);
});
