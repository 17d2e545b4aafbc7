/*
 * Renders the provider around a small component that prints the context as one line of text, and
 * checks that line after events. The look for the user and Amplify's session call are mocked,
 * while the Hub is the real one, so an event announced here reaches the provider's own listener.
 * Answers are queued for one call each and must be there before the render or the event that
 * starts a refresh.
 */
import { act, render, screen } from '@testing-library/react-native';
import { fetchAuthSession } from 'aws-amplify/auth';
import { Text } from 'react-native';
import { AuthProvider, useAuth } from '@/platform/identity/AuthProvider';
import { findSignedInUser, Hub } from '@/platform/identity/client';

jest.mock('@/platform/config', () => ({
  COGNITO_ORIGIN_CONFIG: { Auth: { Cognito: { userPoolClientId: 'emailclient' } } },
}));
jest.mock('aws-amplify/auth', () => ({ fetchAuthSession: jest.fn() }));
// Loading the real client would replace the global `fetch`.
jest.mock('@/platform/identity/client', () => ({
  findSignedInUser: jest.fn(),
  Hub: jest.requireActual('aws-amplify/utils').Hub,
}));

const signedIn = (username: string, aud = 'emailclient') => {
  const idToken = { payload: { aud, email: `${username}@example.com` } };
  jest.mocked(findSignedInUser).mockResolvedValueOnce({ username, userId: username });
  jest.mocked(fetchAuthSession).mockResolvedValueOnce({ tokens: { idToken } } as never);
};
const announce = (event: string) => act(async () => Hub.dispatch('auth', { event }));

function WhoIsIt() {
  const { authUser, authSession, authUserEmail } = useAuth();
  return (
    <Text>{[authUser?.username ?? 'nobody', authSession ? 'session' : 'none', authUserEmail ?? '-'].join(' ')}</Text>
  );
}
async function start() {
  render(
    <AuthProvider>
      <WhoIsIt />
    </AuthProvider>,
  );
  await act(async () => undefined);
}

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation()); // of events that a test announces itself

test('follows sign-ins and sign-outs, and knows the address of e-mail users only', async () => {
  signedIn('ann');
  await start();
  screen.getByText('ann session ann@example.com');
  await announce('signedOut');
  screen.getByText('nobody none -');
  signedIn('gina', 'socialclient');
  await announce('signedIn');
  screen.getByText('gina session -');
});

test('a sign-out overtakes a refresh that still runs', async () => {
  let arrive = (_: unknown) => undefined as void;
  signedIn('ann');
  // Drops the session that `signedIn` has queued, which would be answered before the pending one.
  // The user stays queued.
  jest.mocked(fetchAuthSession).mockReset();
  jest.mocked(fetchAuthSession).mockReturnValueOnce(new Promise((resolve) => (arrive = resolve as never)) as never);
  await start();
  screen.getByText('ann none -');
  await announce('signedOut');
  // The refresh took number 1 and the sign-out raised the counter to 2, so this session is no
  // longer stored.
  await act(async () => arrive({ tokens: {} }));
  screen.getByText('nobody none -');
});
