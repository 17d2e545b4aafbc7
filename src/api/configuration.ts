import type { AxiosRequestConfig } from 'axios';

type Supplied<T, Arguments extends unknown[]> = T | Promise<T> | ((...args: Arguments) => T | Promise<T>);

/** What the operation groups of one client set share. */
export class Configuration {
  apiKey?: Supplied<string, [name: string]>;
  username?: string;
  password?: string;
  accessToken?: Supplied<string, [name?: string, scopes?: string[]]>;
  basePath?: string;
  /** Which of an operation's own servers to use, where it has any. */
  serverIndex?: number;
  /** Settings of every request; those of a single call come before them. */
  baseOptions?: AxiosRequestConfig;
  formDataCtor?: new () => FormData;

  constructor(settings: Omit<Configuration, 'isJsonMime'> = {}) {
    Object.assign(this, settings);
  }

  /** "application/json" and types such as "application/problem+json", whatever parameters follow. */
  isJsonMime(mime?: string | null): boolean {
    return /^(application\/json|[^;/ \t]+\/[^;/ \t]+\+json)[ \t]*(;.*)?$/i.test(mime ?? '');
  }
}
