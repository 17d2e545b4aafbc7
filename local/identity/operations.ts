/*
 * Carries out the user pool's operations on the shared accounts and sessions. An operation finds
 * its account by client id and username, or by access token once signed in, then returns a plain
 * object or throws a ready 400 Response. Signing in by proof takes two calls: `InitiateAuth`
 * leaves a key in `proofs`, and `RespondToAuthChallenge` takes it out again. Mailed codes link
 * other pairs in the same way, such as `ForgotPassword` and `ConfirmForgotPassword`. `proofs` and
 * `tries` are plain maps in this module, so a restart empties them.
 */
import { randomBytes } from 'node:crypto';
import { type Account, addAccount, confirmAccount, findAccount, mailCode, passwordOwner, redeemCode } from './accounts';
import { type PoolName, POOLS } from './pools';
import { bearer, endAccount, endSessions, issueTokens, startSession } from './sessions';
import { isPassword, openProof, proof, storePassword } from './srp';

type Attributes = { Name: string; Value: string }[];

/** The fields of all operations; each uses a few. */
interface Input extends Partial<Record<TextField, string>> {
  AuthParameters?: Record<string, string>;
  ChallengeResponses?: Record<string, string>;
  UserAttributes?: Attributes;
}
type TextField =
  | 'ClientId'
  | 'Username'
  | 'Password'
  | 'ConfirmationCode'
  | 'AccessToken'
  | 'RefreshToken'
  | 'Token'
  | 'AuthFlow'
  | 'Code'
  | 'PreviousPassword'
  | 'ProposedPassword';

/** Refusals as Amplify knows them: it turns the name into that of the error which the app catches. */
const refusal = (name: string, message: string) => Response.json({ __type: name, message }, { status: 400 });
/**
 * Sign-in gives this same answer for an unknown account, one without a password and a failed
 * proof.
 */
const wrongPassword = () => refusal('NotAuthorizedException', 'Incorrect username or password.');
const addressTaken = (name: string) => refusal(name, 'An account with the given email already exists.');

/**
 * The client id alone decides the pool: `emailclient` gives `email`.
 */
function poolOf({ ClientId }: Input): PoolName {
  const pool = (Object.keys(POOLS) as PoolName[]).find((name) => POOLS[name].clientId === ClientId);
  if (!pool) throw refusal('ResourceNotFoundException', `User pool client ${ClientId} does not exist.`);
  return pool;
}

/**
 * `Username` may be the account's id or its address, whose case doesn't matter.
 */
function named(input: Input): Account {
  const account = findAccount(poolOf(input), input.Username);
  if (!account) throw refusal('UserNotFoundException', 'Username/client id combination not found.');
  return account;
}

/**
 * An expired token, a bad signature and an ended session all get this one refusal.
 */
function signedIn({ AccessToken }: Input): Account {
  const account = bearer(AccessToken);
  if (!account) throw refusal('NotAuthorizedException', 'Access Token has been revoked');
  return account;
}

/**
 * A match uses the code up, so call this after the checks that may still refuse the request.
 */
function checkCode(...code: Parameters<typeof redeemCode>) {
  if (!redeemCode(...code)) {
    throw refusal('CodeMismatchException', 'Invalid verification code provided, please try again.');
  }
}

/** The pool's rules, which are those that the app shows while a password is typed. */
function checkedPassword(password = '') {
  // `abc123` just passes; `ABC123` fails for want of a lower-case letter, and `abc12` is too
  // short.
  if (password.length < 6 || !/[a-z]/.test(password) || !/\d/.test(password)) {
    throw refusal('InvalidPasswordException', 'Password needs 6 characters with a lower-case letter and a digit');
  }
  return password;
}

const TRIES = 5;
const TRIES_LAST = 15 * 60_000;
const tries = new Map<string, number[]>();

/** Refuses what was tried too often of late. */
function countTry({ sub }: Account, what: string) {
  // Password changes and resets have separate counts for the same account.
  const key = `${what} ${sub}`;
  const recent = (tries.get(key) ?? []).filter((time) => time > Date.now() - TRIES_LAST);
  // The sixth try within 15 minutes is refused. Refused tries aren't recorded, so a place comes
  // free as soon as the oldest of the five is 15 minutes old.
  if (recent.length >= TRIES) {
    throw refusal('LimitExceededException', 'Attempt limit exceeded, please try after some time.');
  }
  tries.set(key, [...recent, Date.now()]);
}

/**
 * The check throws before anything is assigned, so a refused password leaves the old one in force.
 */
function setPassword(account: Account, password: string | undefined) {
  account.password = storePassword(passwordOwner(account.pool, account.sub), checkedPassword(password));
}

const knowsPassword = ({ pool, sub, password }: Account, typed = '') =>
  !!password && isPassword(passwordOwner(pool, sub), password, typed);

const fromAttributes = (list: Attributes = []) => Object.fromEntries(list.map(({ Name, Value }) => [Name, Value]));

/**
 * Both password flows come here after the password has been proved, so a wrong password is
 * reported before a missing confirmation.
 */
function enter(account: Account) {
  if (!account.confirmed) throw refusal('UserNotConfirmedException', 'User is not confirmed.');
  return { ChallengeParameters: {}, AuthenticationResult: startSession(account) };
}

/**
 * The refresh token itself isn't replaced: the answer holds the one that was sent.
 */
function renew(refreshToken: string | undefined) {
  const tokens = issueTokens(refreshToken);
  if (!tokens) throw refusal('NotAuthorizedException', 'Refresh Token has been revoked');
  return { AuthenticationResult: tokens };
}

/** Password proofs under way, by the secret block that the client sends back. */
const proofs = new Map<string, { account: Account; key: Buffer }>();

/** The operations that Amplify calls, by the names in its requests. */
export const operations: Record<string, (input: Input) => object> = {
  SignUp(input) {
    const pool = poolOf(input);
    // An `email` among the attributes wins over `Username`, because it is spread last.
    const attributes = { email: input.Username ?? '', ...fromAttributes(input.UserAttributes) };
    if (!attributes.email.includes('@')) {
      throw refusal('InvalidParameterException', 'Username should be an email.');
    }
    // Checked before the account is added, or a refused password would leave an account behind
    // that occupies the address.
    checkedPassword(input.Password);
    if (findAccount(pool, attributes.email)) throw addressTaken('UsernameExistsException');
    const account = addAccount(pool, attributes);
    // Has to follow `addAccount`, since the password is mixed with the id made there.
    setPassword(account, input.Password);
    return { UserConfirmed: false, UserSub: account.sub, CodeDeliveryDetails: mailCode(account, 'signUp') };
  },
  ResendConfirmationCode: (input) => ({ CodeDeliveryDetails: mailCode(named(input), 'signUp') }),
  ConfirmSignUp(input) {
    const account = named(input);
    checkCode(account, 'signUp', input.ConfirmationCode);
    confirmAccount(account);
    return {};
  },

  InitiateAuth(input) {
    const { USERNAME, PASSWORD, SRP_A = '', REFRESH_TOKEN } = input.AuthParameters ?? {};
    // Comes before the pool lookup: a refresh token identifies its session without a client id.
    if (input.AuthFlow?.startsWith('REFRESH')) return renew(REFRESH_TOKEN);
    const account = findAccount(poolOf(input), USERNAME);
    if (!account?.password) throw wrongPassword();
    if (input.AuthFlow === 'USER_PASSWORD_AUTH') {
      if (!knowsPassword(account, PASSWORD)) throw wrongPassword();
      return enter(account);
    }
    const opened = openProof(account.password, SRP_A);
    if (!opened) throw wrongPassword();
    // The block is the key in `proofs` and also part of what the client signs.
    const block = randomBytes(64).toString('base64');
    proofs.set(block, { account, key: opened.key });
    // The verifier was made with the account's id, so the client is told to use `sub` in its proof
    // even if the user typed an address.
    return {
      ChallengeName: 'PASSWORD_VERIFIER',
      ChallengeParameters: {
        SALT: account.password.salt,
        SRP_B: opened.serverNumber,
        SECRET_BLOCK: block,
        USERNAME: account.sub,
        USER_ID_FOR_SRP: account.sub,
      },
    };
  },
  RespondToAuthChallenge({ ChallengeResponses = {} }) {
    const {
      PASSWORD_CLAIM_SECRET_BLOCK: block = '',
      PASSWORD_CLAIM_SIGNATURE: signature,
      TIMESTAMP = '',
    } = ChallengeResponses;
    const started = proofs.get(block);
    // Removed before the signature is compared, so one block allows one attempt; after a failure
    // the client starts again with `InitiateAuth`.
    proofs.delete(block);
    if (!started) throw wrongPassword();
    const { account, key } = started;
    if (proof(key, passwordOwner(account.pool, account.sub), block, TIMESTAMP) !== signature) throw wrongPassword();
    return enter(account);
  },
  GetTokensFromRefreshToken: ({ RefreshToken }) => renew(RefreshToken),
  RevokeToken({ Token }) {
    // An unknown token ends nothing and still gets the empty success answer.
    endSessions(({ refreshToken }) => refreshToken === Token);
    return {};
  },
  GlobalSignOut(input) {
    const { sub } = signedIn(input);
    endSessions((session) => session.sub === sub);
    return {};
  },

  GetUser(input) {
    const { sub, attributes } = signedIn(input);
    const list = Object.entries({ sub, ...attributes }).map(([Name, Value]) => ({ Name, Value }));
    return { Username: sub, UserAttributes: list };
  },
  UpdateUserAttributes(input) {
    const account = signedIn(input);
    const { email, ...others } = fromAttributes(input.UserAttributes);
    const isNew = !!email && email !== account.attributes.email;
    const owner = isNew ? findAccount(account.pool, email) : undefined;
    if (owner && owner !== account) throw addressTaken('AliasExistsException');
    Object.assign(account.attributes, others);
    if (!isNew) return { CodeDeliveryDetailsList: [] };
    account.newEmail = email;
    return { CodeDeliveryDetailsList: [mailCode(account, 'email', email)] };
  },
  GetUserAttributeVerificationCode(input) {
    const account = signedIn(input);
    // With no address waiting, `newEmail` is undefined and the code goes to the current address.
    return { CodeDeliveryDetails: mailCode(account, 'email', account.newEmail) };
  },
  VerifyUserAttribute(input) {
    const account = signedIn(input);
    checkCode(account, 'email', input.Code);
    // Without a waiting address the code just verifies the current one.
    if (account.newEmail) account.attributes.email = account.newEmail;
    delete account.newEmail;
    account.attributes.email_verified = 'true';
    return {};
  },

  ChangePassword(input) {
    const account = signedIn(input);
    // Counted before the password is compared, so successful changes use up tries too.
    countTry(account, 'change');
    if (!knowsPassword(account, input.PreviousPassword)) throw wrongPassword();
    setPassword(account, input.ProposedPassword);
    return {};
  },
  ForgotPassword(input) {
    const account = named(input);
    countTry(account, 'reset');
    return { CodeDeliveryDetails: mailCode(account, 'password') };
  },
  ConfirmForgotPassword(input) {
    const account = named(input);
    // Comes before the code is redeemed, so a password that breaks the rules doesn't cost the user
    // the code.
    const password = checkedPassword(input.Password);
    checkCode(account, 'password', input.ConfirmationCode);
    setPassword(account, password);
    return {};
  },
  DeleteUser(input) {
    endAccount(signedIn(input).sub);
    return {};
  },
};
