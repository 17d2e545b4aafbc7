import { createPrivateKey, createPublicKey, generateKeyPairSync, sign, verify } from 'node:crypto';
import { section } from '../store';

/** What a token says about its bearer. */
export interface Claims {
  /** The account's id in its pool. */
  sub: string;
  iss: string;
  token_use?: 'id' | 'access';
  email?: string;
  name?: string;
  [claim: string]: unknown;
}

const keys = section('keys', () => ({
  /** Kept, so that whoever was signed in stays so when the services start again. */
  signing: generateKeyPairSync('rsa', { modulusLength: 2048 }).privateKey.export({ format: 'jwk' }),
  /** Tokens of an earlier era count as expired, whatever time they name. */
  era: 0,
}));
const privateKey = createPrivateKey({ key: keys.signing, format: 'jwk' });
const publicKey = createPublicKey(privateKey);

/** What a client needs to check our signatures. */
export const jwks = { keys: [{ ...publicKey.export({ format: 'jwk' }), kid: 'local', alg: 'RS256', use: 'sig' }] };

export const now = () => Math.floor(Date.now() / 1000);

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

export function signToken(claims: object, lifetime = 3600): string {
  const content = { iat: now(), exp: now() + lifetime, era: keys.era, ...claims };
  const signed = `${encode({ alg: 'RS256', typ: 'JWT', kid: 'local' })}.${encode(content)}`;
  return `${signed}.${sign('sha256', Buffer.from(signed), privateKey).toString('base64url')}`;
}

/** The claims of a token that we signed, however old it is. */
export function readToken(token: string | null | undefined): Claims | undefined {
  const [head, content, signature] = token?.split('.') ?? [];
  if (!head || !content || !signature) return;
  if (!verify('sha256', Buffer.from(`${head}.${content}`), publicKey, Buffer.from(signature, 'base64url'))) return;
  return JSON.parse(Buffer.from(content, 'base64url').toString());
}

/** The claims of a token that we signed and that is still good. */
export function verifyToken(token: string | null | undefined): Claims | undefined {
  const claims = readToken(token);
  return claims && Number(claims.exp) > now() && claims.era === keys.era ? claims : undefined;
}

/** Who sends a request, from its Authorization header ("Bearer …"). */
export function verifyIdToken(header: string | null | undefined): Claims | undefined {
  const claims = verifyToken(/^Bearer (\S+)$/i.exec(header ?? '')?.[1]);
  return claims?.token_use === 'id' ? claims : undefined;
}

/** What the backend hands out so that its user can sign in to the documents service. */
export const signCustomToken = (uid: string, claims: object = {}) => signToken({ uid, claims });

/** Every token given out so far is refused from now on; clients have to refresh theirs. */
export function expireTokens() {
  keys.era += 1;
}
