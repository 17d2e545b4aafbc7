/*
 * Runs the review helper and the dialog together against a real store, once as iOS and once as
 * another platform. Each test triggers the helper, presses what the dialog offers and compares the
 * three records that the store keeps.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { AppReviewHelper } from '@/components/appReview/AppReviewHelper';
import { AppReviewModal } from '@/components/appReview/AppReviewModal';
import { Translator } from '@/i18n/Translator';
import { askForReview } from '@/platform/appReview';
import * as device from '@/platform/device';
import { createStore } from '@/store/createStore';

// The mock has to return a promise, since the helper chains `catch` on the result.
jest.mock('@/platform/appReview', () => ({ askForReview: jest.fn(async () => undefined) }));
// The copy is a plain object, whose `isIOS` can be replaced for each test.
jest.mock('@/platform/device', () => ({ __esModule: true, ...jest.requireActual('@/platform/device') }));

const text = (name: 'support' | 'seeYouLater') => Translator.t(`settings.cheerModal.${name}`);

/**
 * Returns a reader instead of values, so that each call sees the store of that moment: reviewed
 * ever, reviewed within the session, last show date present.
 */
function start(isIOS: boolean) {
  jest.replaceProperty(device, 'isIOS', isIOS);
  const store = createStore();
  render(<AppReviewModal />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  return () => {
    const { appParam, spots } = store.getState();
    return [appParam.appReviewed, spots.appReviewedWithinSession, !!appParam.appReviewLastShowDate];
  };
}

test('where the system asks itself, our dialog stays closed', () => {
  const records = start(true);
  act(() => AppReviewHelper.showNative());
  expect(askForReview).toHaveBeenCalled();
  expect(screen.queryByText(text('support'))).toBeNull();
  expect(records()).toEqual([false, true, true]);
});

test('elsewhere the dialog asks; a store that does not open still counts as support', async () => {
  const records = start(false);
  act(() => AppReviewHelper.showNative());
  fireEvent.press(screen.getByText(text('seeYouLater')));
  // "Later" marks only the session; the date was already set by `showNative`.
  expect(records()).toEqual([false, true, true]);

  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no store'));
  act(() => AppReviewHelper.showModal());
  // The async `act` lets the rejected promise settle, so the closing of the dialog happens inside
  // it.
  await act(async () => fireEvent.press(screen.getByText(text('support'))));
  expect(records()).toEqual([true, true, true]);
});
