import { createHash, randomUUID } from 'node:crypto';
import { badRequest, isLoopback, type Router } from '../http';
import { html, page } from '../page';
import { addAccount, findAccount } from './accounts';
import { startSession } from './sessions';

/** Who can come in through which outside provider. */
const PEOPLE: Record<string, { name: string; email: string }[]> = {
  Google: [
    { name: '佐藤 美咲', email: 'misaki@google.example' },
    { name: 'Gina Green', email: 'gina@google.example' },
  ],
  Facebook: [{ name: 'Fred Field', email: 'fred@facebook.example' }],
  SignInWithApple: [{ name: '高橋 葵', email: 'aoi@apple.example' }],
};

/** Answers of the page that the app has yet to trade for tokens. */
const grants = new Map<string, { sub: string; challenge: string | null; redirectUri: string }>();

/** Whoever gets the answer can sign in with it: only the app's scheme, or its front page on this machine. */
const isTheApp = (address: string) =>
  address === 'didoreva://signin' || (isLoopback(address) && address === `${new URL(address).origin}/`);

/** One page in place of the providers' own: it lists the people above, and a click is a sign-in. */
export function registerHostedPage(router: Router) {
  router.on('GET', '/oauth2/authorize', (request) => {
    const { searchParams: query } = new URL(request.url);
    const redirectUri = query.get('redirect_uri') ?? '';
    if (!isTheApp(redirectUri)) return badRequest('redirect_uri is not the app');
    const provider = query.get('identity_provider') ?? '';
    const people = PEOPLE[provider] ?? Object.values(PEOPLE).flat();
    const person = people.find(({ email }) => email === query.get('person'));
    if (!person) {
      const links = people.map(({ name, email }) => html`<a href="?${query}&person=${email}">${name}</a>`);
      return page(`${provider} (local)`, links);
    }

    const { name, email } = person;
    const attributes = { name, email, email_verified: 'true' };
    const account = findAccount('social', email) ?? addAccount('social', attributes, { confirmed: true, provider });
    const code = randomUUID();
    grants.set(code, { sub: account.sub, challenge: query.get('code_challenge'), redirectUri });
    const answer = new URLSearchParams({ code, state: query.get('state') ?? '' });
    return new Response(null, { status: 302, headers: { location: `${redirectUri}?${answer}` } });
  });

  router.on('POST', '/oauth2/token', async (request) => {
    const form = new URLSearchParams(await request.text());
    const grant = grants.get(form.get('code') ?? '');
    grants.delete(form.get('code') ?? '');
    const verifier = form.get('code_verifier') ?? '';
    const account = grant && findAccount('social', grant.sub);
    const isSame =
      grant?.redirectUri === form.get('redirect_uri') &&
      grant.challenge === createHash('sha256').update(verifier).digest('base64url');
    const tokens = account && isSame && startSession(account);
    if (!tokens) return Response.json({ error: 'invalid_grant' }, { status: 400 });
    return Response.json({
      access_token: tokens.AccessToken,
      id_token: tokens.IdToken,
      refresh_token: tokens.RefreshToken,
      token_type: tokens.TokenType,
      expires_in: tokens.ExpiresIn,
    });
  });
}
