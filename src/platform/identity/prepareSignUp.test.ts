import axios, { AxiosError, type AxiosResponse } from 'axios';
import { Translator } from '@/i18n/Translator';
import { captureException } from '@/platform/crashReports';
import { prepareSignUp } from '@/platform/identity/prepareSignUp';

jest.mock('@/platform/crashReports');

test('only what the service itself says is reported, and never shown', async () => {
  const get = jest.spyOn(axios, 'get');
  get.mockResolvedValueOnce({});
  expect(await prepareSignUp('a+b@example.com')).toBeUndefined();

  get.mockRejectedValueOnce(new AxiosError('Network Error'));
  expect(await prepareSignUp('a@example.com')).toBe(Translator.t('alert.networkError'));
  expect(captureException).not.toHaveBeenCalled();

  const response = { data: { message: 'Unknown pool' } } as AxiosResponse;
  get.mockRejectedValueOnce(new AxiosError('Status 400', '', undefined, undefined, response));
  expect(await prepareSignUp('a@example.com')).toBe(Translator.t('alert.accurredError'));
  expect(jest.mocked(captureException).mock.calls).toEqual([[new Error('Unknown pool')]]);
});
