import { AxiosError, AxiosHeaders } from 'axios';
import { withoutSecrets } from '@/platform/crashReports';
import { logger } from '@/utils/logger';

test('neither the console nor the trail of a crash report tells a token or an e-mail address', () => {
  const written = jest.spyOn(console, 'error').mockImplementation();
  const headers = new AxiosHeaders({ Authorization: 'Bearer secret' });
  logger.error(new AxiosError('Request failed with status code 500', 'ERR_BAD_RESPONSE', { headers }));
  expect(written.mock.calls).toEqual([['AxiosError: Request failed with status code 500']]);

  const url = 'https://pilvo.example/prepare-signup';
  const crumb = { category: 'xhr', data: { url: `${url}?email=ann@example.com`, status_code: 200 } };
  expect(withoutSecrets(crumb)).toEqual({ category: 'xhr', data: { url, status_code: 200 } });
  const logged = { category: 'console', message: 'Error', data: { arguments: [{ headers }], logger: 'console' } };
  expect(withoutSecrets(logged)).toEqual({ category: 'console', message: 'Error', data: { logger: 'console' } });
});
