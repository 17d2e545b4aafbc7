/*
 * Starts, renews and ends sessions, and makes the tokens that belong to them. A session is found
 * by its refresh token when renewing, and by its id, carried as `origin_jti`, when an access token
 * is presented. Removing it from `identity.sessions` therefore stops both, even if the token's
 * hour isn't over.
 */
import { randomBytes, randomUUID } from 'node:crypto';
import { type Account, identity, type Session } from './accounts';
import { POOLS } from './pools';
import { now, signToken, verifyToken } from './tokens';

/**
 * In seconds; it sets the tokens' expiry and is also what the client is told.
 */
const LIFETIME = 3600;

export function startSession({ sub }: Account) {
  const session = { id: randomUUID(), sub, refreshToken: randomBytes(48).toString('base64url') };
  // Must come first, as `issueTokens` looks the session up in this list.
  identity.sessions.push(session);
  return issueTokens(session.refreshToken);
}

/** New tokens for a session that still runs. */
export function issueTokens(refreshToken: string | undefined) {
  const session = identity.sessions.find((one) => one.refreshToken === refreshToken);
  const account = identity.accounts.find(({ sub }) => sub === session?.sub);
  if (!session || !account) return;
  // Read afresh at each renewal, so a changed address appears in the next id token.
  const { sub, attributes, provider } = account;
  const { id: pool, clientId } = POOLS[account.pool];
  const common = { sub, iss: `local/${pool}`, auth_time: now(), origin_jti: session.id, jti: randomUUID() };
  // In the id token `common` follows the attributes, so an attribute can't replace `sub` or `iss`.
  // `email_verified` is stored as text and becomes a boolean here.
  return {
    AccessToken: signToken({ ...common, token_use: 'access', client_id: clientId, username: sub }, LIFETIME),
    IdToken: signToken(
      {
        ...attributes,
        ...common,
        token_use: 'id',
        aud: clientId,
        'cognito:username': sub,
        email_verified: attributes.email_verified === 'true',
        identities: provider && [{ providerName: provider, userId: attributes.email }],
      },
      LIFETIME,
    ),
    RefreshToken: session.refreshToken,
    TokenType: 'Bearer',
    ExpiresIn: LIFETIME,
  };
}

/** Whose access token it is, as long as the session runs. */
export function bearer(accessToken: string | undefined): Account | undefined {
  const claims = verifyToken(accessToken);
  // A refused token has no claims, and undefined matches no session id.
  const isRunning = identity.sessions.some(({ id }) => id === claims?.origin_jti);
  return isRunning ? identity.accounts.find(({ sub }) => sub === claims?.sub) : undefined;
}

export function endSessions(isEnded: (session: Session) => boolean) {
  identity.sessions = identity.sessions.filter((session) => !isEnded(session));
}

/** Its password and its tokens are refused from now on, and its address is free again. */
export function endAccount(sub: string) {
  endSessions((session) => session.sub === sub);
  identity.accounts = identity.accounts.filter((account) => account.sub !== sub);
  identity.mails = identity.mails.filter((mail) => mail.sub !== sub);
}
