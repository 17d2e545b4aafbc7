import { removeDocuments } from '../documents/store';
import { endAccount } from '../identity/sessions';
import { removeUnusedUploads } from '../pictures/uploads';
import type { Account } from './state';

const steps: ((user: Account) => void)[] = [];

/** Beside its section, each area says what it removes when an account is deleted. */
export const onAccountDeleted = (step: (user: Account) => void) => void steps.push(step);

export function deleteEverythingOf(user: Account) {
  for (const step of steps) step(user);
  removeDocuments(`userNotifications/${user.auth_id}`);
  removeUnusedUploads();
  endAccount(user.auth_id);
}

/** The records of everybody else. */
export const notOf = <T extends { user_id: number }>({ id }: Account, records: T[]) =>
  records.filter(({ user_id }) => user_id !== id);
