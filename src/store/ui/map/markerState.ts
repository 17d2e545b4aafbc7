import { createAction, createReducer, type Reducer } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';
import { fieldActions } from '@/store/fieldActions';
import { resetAction } from '@/store/requests';
import type { Box } from '@/utils/mapGeometry';

interface MarkerState {
  /** Keys into `mapItems`, in the order of the reply. */
  recordIds: string[];
  /** What the next search asks for. */
  bbox: Box;
  loading: boolean;
  /** The map has moved since the last search began. */
  isRegionChanged: boolean;
  /** The last search worked and found nothing. No markers alone don't say so: it may have failed, or not have run. */
  foundNothing: boolean;
  selectedKey: string | undefined;
}

const noMarkers = (): MarkerState => ({
  recordIds: [],
  bbox: [140.001, 34.643, 140.002, 34.644],
  loading: false,
  isRegionChanged: false,
  foundNothing: false,
  selectedKey: undefined,
});

/** What one map shows, and the condition that it searches under. `prefix` also names its requests. */
export function markerState<Condition extends object>(prefix: string, condition: Condition) {
  type State = MarkerState & Condition;
  const initialState = (): State => ({ ...noMarkers(), ...condition });

  const fields = fieldActions(noMarkers, {
    setBBox: [`${prefix}/setBBox`, 'bbox'],
    setLoading: [`${prefix}/setLoading`, 'loading'],
    setIsRegionChanged: [`${prefix}/setIsRegionChanged`, 'isRegionChanged'],
    setFoundNothing: [`${prefix}/setFoundNothing`, 'foundNothing'],
    setSelectedKey: [`${prefix}/setSelectedKey`, 'selectedKey'],
  });

  const actions = {
    ...fields.actions,
    clear: resetAction(`${prefix}/clear`, prefix),
    /** A field that is given as undefined is cleared; one that is left out stays. */
    setCondition: createAction(`${prefix}/setCondition`, (payload: Partial<Condition>) => ({ payload })),
    setRecords: recordsAction(`${prefix}/setRecords`, 'mapItems'),
    addRecords: recordsAction(`${prefix}/addRecords`, 'mapItems'),
  };

  const reducer = createReducer<MarkerState>(initialState, (builder) =>
    builder
      .addCase(actions.clear, initialState)
      .addCase(actions.setCondition, (state, { payload }) => void Object.assign(state, payload))
      .addCase(actions.setRecords, (state, { payload }) => {
        state.recordIds = payload.result as string[];
      })
      .addCase(actions.addRecords, (state, { payload }) => {
        state.recordIds = [...new Set([...state.recordIds, ...(payload.result as string[])])];
      })
      .addDefaultCase(fields.reducer),
  );

  return { prefix, initialState, actions, reducer: reducer as unknown as Reducer<State> };
}
