/*
 * Answers the sign-in, lookup and renewal requests that the client makes before and while it uses
 * the document store. A token carrying `uid` is exchanged for a short-lived one carrying
 * `user_id`, and the first is handed back as the refresh token. Document requests are then
 * identified by `user_id` alone. Each route, like documentUser, also asks whether the account
 * still exists, so a token stops working once its account is gone.
 */
import { readJson, type Router } from '../http';
import { stillExists } from '../identity/accounts';
import { readToken, signToken, verifyToken } from '../identity/tokens';

const LIFETIME = 3600;

const idToken = (uid: string) => signToken({ user_id: uid, sub: uid }, LIFETIME);

const refusal = (message: string) => Response.json({ error: { code: 400, message } }, { status: 400 });

/** Whom a token of ours lets in. */
export function documentUser(token: string | undefined) {
  // Reads the claim that idToken sets; the two exchanges below read `uid` instead.
  const uid = verifyToken(token)?.user_id;
  return stillExists(uid) ? uid : undefined;
}

/** The client trades the backend's token for one of the document store, and renews that with the first. */
export function registerSignIn(router: Router) {
  const accounts = '/identitytoolkit.googleapis.com/v1/accounts';

  router.on('POST', `${accounts}:signInWithCustomToken`, async (request) => {
    const { token } = await readJson<{ token?: string }>(request);
    const uid = verifyToken(token)?.uid;
    if (!stillExists(uid)) return refusal('INVALID_CUSTOM_TOKEN');
    // The token that came in goes back as the refresh token, so the renewal route can read the
    // same `uid` from it.
    return Response.json({ idToken: idToken(uid), refreshToken: token, expiresIn: String(LIFETIME) });
  });

  router.on('POST', `${accounts}:lookup`, async (request) => {
    const uid = documentUser((await readJson<{ idToken?: string }>(request)).idToken);
    return uid ? Response.json({ users: [{ localId: uid, customAuth: true }] }) : refusal('INVALID_ID_TOKEN');
  });

  router.on('POST', '/securetoken.googleapis.com/v1/token', async (request) => {
    // This route takes a form body, unlike the two above, which take JSON.
    const token = new URLSearchParams(await request.text()).get('refresh_token');
    const uid = readToken(token)?.uid;
    if (!stillExists(uid)) return refusal('INVALID_REFRESH_TOKEN');
    const renewed = idToken(uid);
    return Response.json({
      access_token: renewed,
      id_token: renewed,
      refresh_token: token,
      expires_in: String(LIFETIME),
      token_type: 'Bearer',
      user_id: uid,
    });
  });
}
