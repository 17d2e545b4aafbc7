import { recordsAction } from '@/store/entities/tables';
import { fieldActions } from '@/store/fieldActions';

interface SpotsState {
  /** The user has been asked for a review of the app in this run. */
  appReviewedWithinSession: boolean;
}

const initialState = (): SpotsState => ({ appReviewedWithinSession: false });

const fields = fieldActions(initialState, {
  setAppReviewedWithinSession: ['spots/setAppReviewedWithinSession', 'appReviewedWithinSession'],
});

/** The records themselves are in the table of spots. */
export const actions = { ...fields.actions, setRecords: recordsAction('spots/setRecords', 'spots') };
export const reducer = fields.reducer;
