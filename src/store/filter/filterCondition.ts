import { createAction, createReducer, type Reducer } from '@reduxjs/toolkit';
import { ESearchOrderType } from '@/api/enums';
import {
  addGenreSteps,
  initialGenreCondition,
  type GenreCondition,
  type GoogleMapRating,
} from '@/store/filter/genreSteps';

/**
 * The condition of a filtered list, held twice: requests use the plain fields, the filter screens edit their `temp`
 * copies. A copy holds one whole prefecture or some areas, never both.
 */
export interface TempFilterCondition extends GenreCondition {
  regionId: number | undefined;
  tempRegionId: number | undefined;
  areaIds: number[];
  tempAreaIds: number[];
  /** The areas' names, each at the index of its id. Areas that came from a link have none. */
  areaLabels: string[];
  tempAreaLabels: string[];
  /** The prefecture whose areas the filter offers. It is never sent. */
  defaultRegionId: number | undefined;
  tempDefaultRegionId: number | undefined;
  /** How often edits have been applied. Each time the list loads anew, and begins at its top. */
  saves: number;
}

/** The order of a list of visited spots. */
export interface OrderCondition {
  orderType: ESearchOrderType;
  tempOrderType: ESearchOrderType;
}

export const initialFilterCondition = (): TempFilterCondition => ({
  ...initialGenreCondition(),
  regionId: undefined,
  tempRegionId: undefined,
  areaIds: [],
  tempAreaIds: [],
  areaLabels: [],
  tempAreaLabels: [],
  defaultRegionId: undefined,
  tempDefaultRegionId: undefined,
  saves: 0,
});

const initialOrderCondition = (): OrderCondition => ({
  orderType: ESearchOrderType.New,
  tempOrderType: ESearchOrderType.New,
});

/** The number on a list's filter button. */
export const countFilters = (
  condition: Pick<TempFilterCondition, 'regionId' | 'genreIds' | 'areaIds' | 'googleMapRating'>,
) =>
  (condition.regionId ? 1 : 0) +
  condition.genreIds.length +
  condition.areaIds.length +
  (condition.googleMapRating ? 1 : 0);

/** Whether the user has chosen a place on the filter screens: it takes over from a station or a group of regions. */
export const hasEditedPlace = ({ tempRegionId, tempAreaIds }: TempFilterCondition) =>
  Boolean(tempRegionId) || tempAreaIds.length > 0;

const createActions = (typeOf: (name: string) => string) => ({
  /** Adds the genre, or takes it out. */
  setGenre: createAction<number>(typeOf('setGenre')),
  setAllGenre: createAction(typeOf('setAllGenre')),
  setGenres: createAction<number[]>(typeOf('setGenres')),
  deleteGenres: createAction<number[]>(typeOf('deleteGenres')),
  setGoogleMapRating: createAction<GoogleMapRating>(typeOf('setGoogleMapRating')),
  /** Adds the area, or takes it out. */
  setArea: createAction<{ areaId: number; areaLabel: string; defaultRegionId?: number }>(typeOf('setArea')),
  /** The whole prefecture, in place of all areas chosen so far. */
  setRegion: createAction<{ regionId: number }>(typeOf('setRegion')),
  setOrderType: createAction<ESearchOrderType>(typeOf('setOrderType')),
  /** Applies the edits. */
  confirm: createAction(typeOf('confirm')),
  /** Drops the edits. */
  undo: createAction(typeOf('undo')),
  /** Empties the edit copy; what is applied stays. */
  clear: createAction(typeOf('clear')),
  /** After a Save that failed: the list's whole state as it was before. */
  restore: createAction<object>(typeOf('restore')),
});

type AllActions = ReturnType<typeof createActions>;
export type FilterActions = Omit<AllActions, 'setOrderType'>;

const placeReducer = (actions: FilterActions) =>
  createReducer(initialFilterCondition, (builder) =>
    builder
      .addCase(actions.setArea, (state, { payload: { areaId, areaLabel, defaultRegionId } }) => {
        // By index, not by text: two prefectures may each have an area of the same name.
        const labels = state.tempAreaIds.map((_, index) => state.tempAreaLabels[index] ?? '');
        const index = state.tempAreaIds.indexOf(areaId);
        if (index < 0) {
          state.tempAreaIds.push(areaId);
          labels.push(areaLabel);
        } else {
          state.tempAreaIds.splice(index, 1);
          labels.splice(index, 1);
        }
        state.tempAreaLabels = labels;
        state.tempRegionId = undefined;
        if (defaultRegionId) state.tempDefaultRegionId = defaultRegionId;
      })
      .addCase(actions.setRegion, (state, { payload: { regionId } }) => {
        state.tempRegionId = regionId;
        state.tempDefaultRegionId = regionId;
        state.tempAreaIds = [];
        state.tempAreaLabels = [];
      })
      .addCase(actions.confirm, (state) => {
        state.regionId = state.tempRegionId;
        state.areaIds = state.tempAreaIds;
        state.areaLabels = state.tempAreaLabels;
        state.defaultRegionId = state.tempDefaultRegionId;
        state.saves += 1;
      })
      .addCase(actions.undo, (state) => {
        state.tempRegionId = state.regionId;
        state.tempAreaIds = state.areaIds;
        state.tempAreaLabels = state.areaLabels;
        state.tempDefaultRegionId = state.defaultRegionId;
      })
      .addCase(actions.clear, (state) => {
        state.tempRegionId = undefined;
        state.tempAreaIds = [];
        state.tempAreaLabels = [];
        state.tempDefaultRegionId = state.defaultRegionId;
      }),
  );

/** The steps of an order, within a list's condition or as a state of its own beside it. */
export const orderReducer = (actions: Pick<AllActions, 'setOrderType' | 'confirm' | 'undo' | 'clear'>) =>
  createReducer(initialOrderCondition, (builder) =>
    builder
      .addCase(actions.setOrderType, (state, { payload }) => {
        state.tempOrderType = payload;
      })
      .addCase(actions.confirm, (state) => {
        state.orderType = state.tempOrderType;
      })
      .addCase(actions.undo, (state) => {
        state.tempOrderType = state.orderType;
      })
      .addCase(actions.clear, (state) => {
        state.tempOrderType = ESearchOrderType.New;
      }),
  );

/**
 * The earlier state, but the edits stay as they are now. So do the flags with "loading" in their name: they tell of the
 * requests that are under way now.
 */
const restored = <S extends object>(now: S, earlier: object): S => ({
  ...(earlier as S),
  ...Object.fromEntries(Object.entries(now).filter(([field]) => /^temp|loading/i.test(field))),
});

interface Options<Order extends boolean> {
  /** An action's type is this, a slash and its name … */
  prefix: string;
  /** … unless it stands here. */
  types?: Partial<Record<keyof AllActions, string>>;
  /** The list's order is edited, saved, undone and cleared with the rest. */
  order?: Order;
}

/** The condition of one filtered list: its actions, and what they do within the list's own state. */
export function filterCondition<Order extends boolean = false>({ prefix, types, order }: Options<Order>) {
  type Condition = Order extends true ? TempFilterCondition & OrderCondition : TempFilterCondition;

  const actions = createActions((name) => types?.[name as keyof AllActions] ?? `${prefix}/${name}`);
  const steps = [
    createReducer(initialGenreCondition, (builder) => addGenreSteps(builder, actions)),
    placeReducer(actions),
    ...(order ? [orderReducer(actions)] : []),
  ];

  return {
    actions: actions as Order extends true ? AllActions : FilterActions,
    initialState: () => ({ ...initialFilterCondition(), ...(order && initialOrderCondition()) }) as Condition,
    /**
     * The list's reducer with the condition's steps. The list's own runs first, and may handle `confirm` and `clear`
     * too, for what they do besides.
     */
    extend:
      <S extends Condition>(own: Reducer<S>): Reducer<S> =>
      (state, action) => {
        const next = own(state, action);
        if (actions.restore.match(action)) return restored(next, action.payload);
        // Each step changes its own fields and hands the others on.
        return (steps as unknown as Reducer<S>[]).reduce((result, step) => step(result, action), next);
      },
  };
}
