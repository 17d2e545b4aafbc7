import { fieldActions } from '@/store/fieldActions';

interface DeleteAccountState {
  /** The reason for leaving, from the first screen of the deletion to its last. */
  text: string;
}

const initialState = (): DeleteAccountState => ({ text: '' });

export const { actions, reducer } = fieldActions(initialState, { setText: ['DeleteAccount/setText', 'text'] });
