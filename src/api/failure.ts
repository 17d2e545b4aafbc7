import { isAxiosError } from 'axios';

/**
 * "refused": the server says that the thing is gone or not for this user (403, 404), and trying again won't help.
 * "failed": anything else, no network included, which says nothing about the thing.
 */
export type Failure = 'refused' | 'failed';

/** For a thunk's `catch`, where its screen leaves on a refusal and stays on any other failure. */
export const failureOf = (error: unknown): Failure => {
  const status = isAxiosError(error) ? error.response?.status : undefined;
  return status === 403 || status === 404 ? 'refused' : 'failed';
};

/** For a request's `catch`, where a refusal is an answer like any other: that there is nothing. */
export const ifRefused =
  <T>(nothing: T) =>
  (error: unknown) => {
    if (failureOf(error) !== 'refused') throw error;
    return nothing;
  };

/** Whether the request may have done its work all the same: no answer came, or one of a server in trouble. */
export function mayHaveArrived(error: unknown) {
  const status = isAxiosError(error) ? error.response?.status : undefined;
  return !status || status >= 500;
}
