import { randomInt, randomUUID } from 'node:crypto';
import { section } from '../store';
import { DEMO_PASSWORD, type PoolName, POOLS } from './pools';
import { type StoredPassword, storePassword } from './srp';

interface DemoAccount {
  sub: string;
  email: string;
  password: string;
  /** Has followed the link in the sign-up mail. */
  confirmed: boolean;
  /** The backend has a user record for it; else the app asks for the first-run steps. */
  registered: boolean;
}

/** Ready to use after a fresh start. */
export const DEMO_ACCOUNTS: readonly DemoAccount[] = [
  // Signs in and has a life in the app: `npm start` prints it.
  account('00000000-0000-4000-8000-000000000001', 'demo@example.com'),
  // A friend of the first, to write to and plan with.
  account('00000000-0000-4000-8000-000000000002', 'hana@example.com'),
  // Shares with friends only, and is a stranger to the other two.
  account('00000000-0000-4000-8000-000000000006', 'sora@example.com'),
  // Staff, who may write to anybody.
  account('00000000-0000-4000-8000-000000000007', 'staff@example.com'),
  // Signed up a moment ago: goes through the first-run steps.
  account('00000000-0000-4000-8000-000000000003', 'new@example.com', { registered: false }),
  // Hasn't confirmed its address: may not sign in.
  account('00000000-0000-4000-8000-000000000004', 'unconfirmed@example.com', { confirmed: false, registered: false }),
];

function account(sub: string, email: string, differs: Partial<DemoAccount> = {}): DemoAccount {
  return { sub, email, password: DEMO_PASSWORD, confirmed: true, registered: true, ...differs };
}

/** What a mailed code is good for. */
export type CodePurpose = 'signUp' | 'email' | 'password';

export interface Account {
  pool: PoolName;
  sub: string;
  attributes: Record<string, string>;
  confirmed: boolean;
  /** Social accounts have none. */
  password?: StoredPassword;
  codes: Partial<Record<CodePurpose, string>>;
  /** An address waits here until its code arrives; the old one stays good. */
  newEmail?: string;
  provider?: string;
}

export interface Mail {
  to: string;
  purpose: CodePurpose;
  code: string;
  /** Which account a sign-up mail confirms. */
  sub: string;
}

/** A sign-in lasts until it is revoked; its tokens are renewed with `refreshToken`. */
export interface Session {
  id: string;
  sub: string;
  refreshToken: string;
}

export const identity = section('identity', () => ({
  accounts: DEMO_ACCOUNTS.map(({ sub, email, password, confirmed }): Account => ({
    pool: 'email',
    sub,
    attributes: { email, email_verified: String(confirmed), locale: 'ja' },
    confirmed,
    password: storePassword(passwordOwner('email', sub), password),
    codes: {},
  })),
  sessions: [] as Session[],
  mails: [] as Mail[],
}));

/** The pool's short name and the account's id, which every password is mixed with. */
export function passwordOwner(pool: PoolName, sub: string) {
  return POOLS[pool].id.split('_')[1] + sub;
}

export const findAccount = (pool: PoolName, name = '') =>
  identity.accounts.find(
    ({ pool: own, sub, attributes }) =>
      own === pool && (sub === name || attributes.email?.toLowerCase() === name.toLowerCase()),
  );

/** A token is signed for an hour, and may outlast its account. */
export const stillExists = (sub: unknown): sub is string => identity.accounts.some((account) => account.sub === sub);

export function addAccount(pool: PoolName, attributes: Account['attributes'], more: Partial<Account> = {}): Account {
  const added = { pool, sub: randomUUID(), attributes, confirmed: false, codes: {}, ...more };
  identity.accounts.push(added);
  return added;
}

export function mailCode(to: Account, purpose: CodePurpose, address = to.attributes.email ?? '') {
  const code = String(randomInt(1e6)).padStart(6, '0');
  to.codes[purpose] = code;
  identity.mails.unshift({ to: address, purpose, code, sub: to.sub });
  identity.mails.splice(100);
  const hidden = address.replace(/^(.).*@(.).*/, '$1***@$2***');
  return { AttributeName: 'email', DeliveryMedium: 'EMAIL', Destination: hidden };
}

/** Whether the code is the one last mailed; it works once. */
export function redeemCode(account: Account, purpose: CodePurpose, code: string | undefined) {
  if (!code || account.codes[purpose] !== code) return false;
  delete account.codes[purpose];
  return true;
}

export function confirmAccount(account: Account) {
  account.confirmed = true;
  account.attributes.email_verified = 'true';
}
