import type { AnyCall, Operation } from '@/api/operation';
import type { Paged } from '@/api/operations/shared';
import type { Language, Text } from '../data/text';
import type { Account } from './state';

/** Who asks, in which language and over which address. */
export interface Caller {
  /** Refused with 401 for whoever is not signed in. */
  user: Account;
  language: Language;
  say(words: Text): string;
  /** The address of the local services, as the caller knows it. */
  site: string;
  /** The full address of a picture, by its path below "/pictures/". Empty for none. */
  picture(path: string): string;
}

type Signature<Op> = Op extends Operation<infer Call> ? Call : AnyCall;

/** One function an operation: it takes the caller, then what the app's call takes, and returns the reply's body. */
type Handlers<Operations> = {
  [Name in keyof Operations]?: (
    caller: Caller,
    ...args: Parameters<Signature<Operations[Name]>>
  ) => ReturnType<Signature<Operations[Name]>>;
};

export interface Group {
  operations: Record<string, Operation>;
  handlers: Record<string, ((caller: Caller, ...args: never[]) => unknown) | undefined>;
}

export const group = <Operations extends Record<string, Operation>>(
  operations: Operations,
  handlers: Handlers<Operations>,
): Group => ({ operations, handlers: handlers as Group['handlers'] });

/** Ends a request with the backend's form of an error. */
export function refuse(status: number, code: string, message: string): never {
  throw Response.json({ code, message }, { status });
}

const notFound = (what: string) => refuse(404, 'not_found', `${what} not found`);

export function found<T>(value: T | null | undefined, what: string): T {
  return value ?? notFound(what);
}

const PAGE_SIZE = 20;

/** Pages count from 1. */
export function pageOf<T>(all: readonly T[], page = 1, size = PAGE_SIZE): Paged<T> {
  const end = page * size;
  return { items: all.slice(end - size, end), meta: { next_page: end < all.length ? page + 1 : null } };
}
