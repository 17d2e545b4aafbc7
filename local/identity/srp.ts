import { createHash, createHmac, getDiffieHellman, hkdfSync, randomBytes } from 'node:crypto';

/**
 * The server's half of the password proof (SRP-6a, 3072-bit group): the password itself is neither sent nor stored,
 * only a verifier made from it. All numbers are kept as hexadecimal text.
 */
const PRIME = getDiffieHellman('modp15').getPrime('hex');
export const N = BigInt(`0x${PRIME}`);
const G = 2n;

const number = (hex: string) => BigInt(`0x${hex}`);

/** Even length, and a leading zero byte where the first bit would read as a minus sign. */
function pad(value: bigint | string): string {
  const hex = value.toString(16);
  const even = hex.length % 2 ? `0${hex}` : hex;
  return /^[89a-f]/i.test(even) ? `00${even}` : even;
}

const hash = (...hex: string[]) =>
  createHash('sha256')
    .update(Buffer.from(hex.join(''), 'hex'))
    .digest('hex');

export function power(base: bigint, exponent: bigint, modulus = N): bigint {
  let result = 1n;
  let square = base % modulus;
  for (let rest = exponent; rest > 0n; rest >>= 1n) {
    if (rest & 1n) result = (result * square) % modulus;
    square = (square * square) % modulus;
  }
  return result;
}

const K = number(hash(pad(N), pad(G)));

/** `owner` is the pool's name and the account's id: both clients and server mix it into the password. */
function makeVerifier(owner: string, salt: string, password: string): string {
  const inner = createHash('sha256').update(`${owner}:${password}`).digest('hex');
  return power(G, number(hash(pad(salt), inner))).toString(16);
}

export interface StoredPassword {
  salt: string;
  verifier: string;
}

export function storePassword(owner: string, password: string): StoredPassword {
  const salt = number(randomBytes(16).toString('hex')).toString(16);
  return { salt, verifier: makeVerifier(owner, salt, password) };
}

export const isPassword = (owner: string, { salt, verifier }: StoredPassword, password: string) =>
  makeVerifier(owner, salt, password) === verifier;

/** Answers the client's opening number `A`. Undefined when it is one that would give the proof away. */
export function openProof({ verifier }: StoredPassword, clientNumber: string) {
  const A = number(clientNumber);
  if (A % N === 0n) return;
  const b = number(randomBytes(32).toString('hex'));
  const v = number(verifier);
  const B = (K * v + power(G, b)) % N;
  const mix = hash(pad(A), pad(B));
  const shared = power(A * power(v, number(mix)), b);
  const key = hkdfSync('sha256', hex(pad(shared)), hex(pad(number(mix))), 'Caldera Derived Key', 16);
  return { serverNumber: B.toString(16), key: Buffer.from(key) };
}

const hex = (text: string) => Buffer.from(text, 'hex');

/** What a client that knows the password sends back. */
export const proof = (key: Buffer, owner: string, secretBlock: string, timestamp: string) =>
  createHmac('sha256', key).update(owner).update(Buffer.from(secretBlock, 'base64')).update(timestamp).digest('base64');
