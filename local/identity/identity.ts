/*
 * Connects the sign-in endpoints to the router. Calls of the user pool's API arrive at one path
 * and are told apart by a header, which picks a function from `operations`. The mail and sign-up
 * routes work on the same `identity` lists that those functions change, so a code made by an
 * operation can be read and redeemed here.
 */
import { readJson, type Router } from '../http';
import { html, page } from '../page';
import { confirmAccount, DEMO_ACCOUNTS, findAccount, identity, redeemCode } from './accounts';
import { POOLS } from './pools';
import { registerHostedPage } from './hostedPage';
import { operations } from './operations';
import { jwks } from './tokens';

/** Accounts, sign-in and tokens, as Amplify asks for them. */
export function registerIdentity(router: Router) {
  router.on('POST', '/identity', async (request) => {
    // The name is what follows the first dot: `Service.SignUp` gives `SignUp`. Without the header
    // it is empty and ends in the 400 below.
    const name = request.headers.get('x-amz-target')?.split('.')[1] ?? '';
    // Own keys only, or a name such as `toString` would find an inherited method.
    const operation = Object.hasOwn(operations, name) && operations[name];
    if (!operation) return Response.json({ __type: 'UnknownOperationException', message: name }, { status: 400 });
    // A refusal is thrown as a Response and not caught here, so whatever runs this handler has to
    // turn it into the answer.
    return Response.json(operation(await readJson(request)));
  });
  router.on('GET', '/.well-known/jwks.json', () => Response.json(jwks));
  registerHostedPage(router);

  // Asked before an address is given to an account. An earlier sign-up that was never confirmed doesn't stand in the way.
  router.on('GET', '/gateway/{stage}/prepare-signup', (request) => {
    const { searchParams: query } = new URL(request.url);
    if (query.get('user_pool_id') !== POOLS.email.id || !query.get('email')) {
      return Response.json({ message: 'user_pool_id and email are needed' }, { status: 400 });
    }
    const earlier = findAccount('email', query.get('email') ?? '');
    if (earlier && !earlier.confirmed) {
      // Its mails stay listed, but their links no longer find an account.
      identity.accounts = identity.accounts.filter((account) => account !== earlier);
    }
    return Response.json({});
  });

  router.on('GET', '/dev/accounts', () => Response.json({ accounts: DEMO_ACCOUNTS }));

  // Nothing is really mailed: codes and links are read here, by people as a page and by tests as JSON.
  router.on('GET', '/dev/mails', (request) => {
    const to = new URL(request.url).searchParams.get('to');
    const mails = identity.mails
      .filter((mail) => !to || mail.to === to)
      .map((mail) => ({ ...mail, link: `/dev/confirm?${new URLSearchParams({ sub: mail.sub, code: mail.code })}` }));
    if (!request.headers.get('accept')?.includes('text/html')) return Response.json(mails);
    const rows = mails.map(({ purpose, code, link, ...mail }) =>
      purpose === 'signUp'
        ? html`${mail.to}: <a href="${link}">Confirm this address</a>`
        : html`${mail.to}: code <b>${code}</b> (${purpose})`,
    );
    return page('Mail', rows);
  });
  router.on('GET', '/dev/confirm', (request) => {
    const { searchParams: query } = new URL(request.url);
    const account = findAccount('email', query.get('sub') ?? '');
    // Resending replaces the code, so the link in an older mail ends here too.
    if (!account || !redeemCode(account, 'signUp', query.get('code') ?? '')) return page('This link was used', []);
    confirmAccount(account);
    return page('Confirmed. You can sign in now.', []);
  });
}
