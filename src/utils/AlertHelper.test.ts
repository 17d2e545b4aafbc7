import { AxiosError, type AxiosResponse } from 'axios';
import { Translator } from '@/i18n/Translator';
import { AlertHelper, ReadableError } from '@/utils/AlertHelper';

const refused = (data: unknown) =>
  new AxiosError('Request failed with status code 502', '', undefined, undefined, { data } as AxiosResponse);

test.each([
  ["the backend's own words", refused({ code: 'full', message: '満員です' }), '満員です'],
  ["a gateway's page", refused('<html>Bad gateway</html>'), Translator.t('alert.accurredError')],
  ['a cut connection', new AxiosError('Network Error'), Translator.t('alert.networkError')],
  ['a fault of our own', new TypeError('s is not iterable'), Translator.t('alert.accurredError')],
  ['words for the user', new ReadableError('見つかりません'), '見つかりません'],
])('an error is told: %s', (_, error, message) => {
  const show = jest.fn();
  AlertHelper.setAlert(show);
  AlertHelper.showError(error);
  expect(show.mock.calls).toEqual([[{ type: 'error', message }]]);
});
