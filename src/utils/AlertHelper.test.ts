import { AxiosError, type AxiosResponse } from 'axios';
import { AlertHelper } from '@/utils/AlertHelper';

const refused = (data: unknown) =>
  new AxiosError('Request failed with status code 502', '', undefined, undefined, { data } as AxiosResponse);

test.each([
  ["the backend's own words", refused({ code: 'full', message: '満員です' }), '満員です'],
  ["a gateway's page", refused('<html>Bad gateway</html>'), 'Request failed with status code 502'],
  ['a cut connection', new AxiosError('Network Error'), 'Network Error'],
])('an error is told: %s', (_, error, message) => {
  const show = jest.fn();
  AlertHelper.setAlert(show);
  AlertHelper.showError(error);
  expect(show.mock.calls).toEqual([[{ type: 'error', message }]]);
});
