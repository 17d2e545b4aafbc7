/*
 * Defines the state of the master data: per list the ids and the last error, and beside them the
 * server's settings. `masterList` builds the plain lists, whose thunks replace them whole;
 * currencies are a `pagedList`.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { recordsAction, type RecordKey, type TableName } from '@/store/entities/tables';
import { fieldActions } from '@/store/fieldActions';
import { pagedList } from '@/store/paginatedList';

interface MasterListState {
  /** In the backend's order; the records are in the table of the same name. */
  recordIds: RecordKey[];
  /** Why the last failed load failed. */
  error?: string;
}

/**
 * `prefix` starts the action types and names the list's requests: `masterList('regions')` gives
 * `regions/setRecords`. It may differ from the table's name, as for the plan cover images.
 */
function masterList<T extends TableName>(table: T, prefix: string = table) {
  const initialState = (): MasterListState => ({ recordIds: [] });
  const actions = {
    setRecords: recordsAction(`${prefix}/setRecords`, table),
    setError: createAction<string>(`${prefix}/setError`),
  };
  const reducer = createReducer(initialState, (builder) =>
    builder
      .addCase(actions.setRecords, (state, { payload }) => {
        // The ids are replaced, not merged, so an entry that the backend no longer sends leaves
        // the list.
        state.recordIds = payload.result;
      })
      .addCase(actions.setError, (state, { payload }) => {
        // `recordIds` is left alone, so the former list can still be shown after a failure.
        state.error = payload;
      }),
  );
  return { name: prefix, initialState, actions, reducer };
}

export const regions = masterList('regions');
export const areas = masterList('areas');
export const stations = masterList('stations');
export const genres = masterList('genres');
export const avatars = masterList('avatars');
export const planCoverImages = masterList('planCoverImages', 'PlanCoverImages');
/**
 * `fetchCurrencies` needs `setLoading`, which a `masterList` doesn't have.
 */
export const currencies = pagedList('Currencies/', 'currencies');

interface ServerSettingState {
  /** Relative picture paths are joined to it. */
  cloudfrontBaseUrl: string;
}

/**
 * The address is empty until `fetchServerSetting` has stored one.
 */
const serverSettingState = (): ServerSettingState => ({ cloudfrontBaseUrl: '' });

export const serverSetting = {
  initialState: serverSettingState,
  ...fieldActions(serverSettingState, {
    setCloudFrontBaseUrl: ['ServerSetting/setCloudFrontBaseUrl', 'cloudfrontBaseUrl'],
  }),
};
