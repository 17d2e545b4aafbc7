import { combineReducers, createAction, createReducer, type Reducer } from '@reduxjs/toolkit';
import { DiscoverySearchType } from '@/api/enums';
import type { DiscoveryItem } from '@/api/operations/discovery';
import {
  addGenreSteps,
  initialGenreCondition,
  type GenreCondition,
  type GoogleMapRating,
} from '@/store/filter/genreSteps';
import { chainReducers } from '@/store/paginatedList';
import { oneOf, persisted, type StoredChecks } from '@/store/persistence';
import type { Coordinates } from '@/utils/coordinates';
import { toggleKeyFromArray } from '@/utils/lists';
import { RegionTypes } from '@/utils/regions';

export type { DiscoveryItem } from '@/api/operations/discovery';

/** The conditions of a feed: requests use them, screens edit their `temp` copies until the user saves. */
type DiscoveryFilter = GenreCondition;

/** The applied region is the one on the user's record, where the backend reads it too. */
interface CurrentRegionFilter extends DiscoveryFilter {
  /** Empty for the whole region. */
  areaIds: number[];
  tempAreaIds: number[];
  tempRegionId: number;
}

interface GeometryFilter extends DiscoveryFilter {
  /** An index of `distanceActuals`. */
  distanceType: number;
  tempDistanceType: number;
}

/** The radii in km that the user can choose from. */
export const distanceActuals = [1, 3, 5, 10, 20, 30];

/** The cards fetched so far. */
export interface DiscoveryFeedResult {
  items: DiscoveryItem[];
  /** The last page received, counted from 1. */
  page: number;
  loading: boolean;
  hasNext: boolean;
  /** The last request failed: that there are no more cards doesn't mean that there are no more spots. */
  failed: boolean;
  /** Of the near feed: where the user was when it was asked for. */
  askedFrom?: Coordinates | null;
}

interface FeedState<Filter extends DiscoveryFilter = DiscoveryFilter> {
  filter: Filter;
  result: DiscoveryFeedResult;
}
export type CurrentRegionState = FeedState<CurrentRegionFilter>;
export type GeometryState = FeedState<GeometryFilter>;
export type RecommendState = FeedState;

const initialResult = (): DiscoveryFeedResult => ({
  items: [],
  page: 1,
  loading: false,
  hasNext: false,
  failed: false,
});

/** The actions and reducers that all feeds have. Their types share no pattern, so each family has its prefix. */
function feed(prefix: { filter: string; genres: string; result: string }) {
  const filterActions = {
    setGenreId: createAction<number>(`${prefix.filter}/setGenreId`),
    setAllGenreId: createAction(`${prefix.filter}/setAllGenreId`),
    setGenres: createAction<number[]>(`${prefix.genres}/setGenres`),
    deleteGenres: createAction<number[]>(`${prefix.genres}/deleteGenres`),
    setGoogleMapRating: createAction<GoogleMapRating>(`${prefix.genres}/setGoogleMapRating`),
    confirm: createAction(`${prefix.filter}/confirm`),
    undo: createAction(`${prefix.filter}/undo`),
    clear: createAction(`${prefix.filter}/clear`),
  };
  const resultActions = {
    /** Cards that are there already keep their place. */
    addItems: createAction<DiscoveryItem[]>(`${prefix.result}/addItems`),
    /** Drops as many cards from the front. */
    clearDisplayedItems: createAction<number>(`${prefix.result}/clearDisplayedItems`),
    clearItems: createAction(`${prefix.result}/clearItems`),
    setLoading: createAction<boolean>(`${prefix.result}/setLoading`),
    setQuery: createAction<Partial<DiscoveryFeedResult>>(`${prefix.result}/setQuery`),
  };

  const filter = createReducer(initialGenreCondition, (builder) =>
    addGenreSteps(builder, {
      ...filterActions,
      setGenre: filterActions.setGenreId,
      setAllGenre: filterActions.setAllGenreId,
    }),
  );

  const result = createReducer(initialResult, (builder) =>
    builder
      .addCase(resultActions.addItems, (state, { payload }) => {
        const held = new Set(state.items.map(({ id }) => id));
        for (const item of payload) {
          if (!held.has(item.id)) state.items.push(item);
          held.add(item.id);
        }
      })
      .addCase(resultActions.clearDisplayedItems, (state, { payload }) => {
        if (payload > 0) state.items = state.items.slice(payload);
      })
      .addCase(resultActions.clearItems, (state) => {
        state.items = [];
      })
      .addCase(resultActions.setLoading, (state, { payload }) => {
        state.loading = payload;
      })
      .addCase(resultActions.setQuery, (state, { payload }) => {
        Object.assign(state, payload);
      }),
  );

  return { filter, result, actions: { ...filterActions, ...resultActions } };
}

const general = {
  recommend: feed({
    filter: 'Discovery/Filter/recommend',
    genres: 'Discovery/Filter/recommend',
    result: 'Discovery/Filter/recommend',
  }),
  geometry: feed({
    filter: 'Discovery/geometry/filter',
    genres: 'Discovery/Filter/geometry',
    result: 'Discovery/geometry/filter',
  }),
  currentRegion: feed({
    filter: 'Discovery/Filter/currentRegion',
    genres: 'Discovery/Filter/currentRegion',
    result: 'Discovery/currentRegion/result',
  }),
};

const geometryActions = {
  ...general.geometry.actions,
  setTempDistance: createAction<number>('Discovery/geometry/filter/setTempDistance'),
  setDistance: createAction<number>('Discovery/geometry/filter/setDistance'),
};

const initialGeometryFilter = (): GeometryFilter => ({
  ...initialGenreCondition(),
  distanceType: 5,
  tempDistanceType: 5,
});

const geometryFilter = createReducer(initialGeometryFilter, (builder) =>
  builder
    .addCase(geometryActions.setTempDistance, (state, { payload }) => {
      state.tempDistanceType = payload;
    })
    .addCase(geometryActions.setDistance, (state, { payload }) => {
      state.distanceType = payload;
    })
    .addCase(geometryActions.confirm, (state) => {
      state.distanceType = state.tempDistanceType;
    })
    .addCase(geometryActions.undo, (state) => {
      state.tempDistanceType = state.distanceType;
    }),
);

const currentRegionActions = {
  ...general.currentRegion.actions,
  setAreaId: createAction<number>('Discovery/Filter/currentRegion/setAreaId'),
  setTempRegionId: createAction<number>('Discovery/Filter/currentRegion/setTempRegionId'),
  /** Takes the region on the user's record. */
  undo: createAction<number>(general.currentRegion.actions.undo.type),
};

const initialCurrentRegionFilter = (): CurrentRegionFilter => ({
  ...initialGenreCondition(),
  areaIds: [],
  tempAreaIds: [],
  tempRegionId: RegionTypes.tokyo,
});

const currentRegionFilter = createReducer(initialCurrentRegionFilter, (builder) =>
  builder
    .addCase(currentRegionActions.setAreaId, (state, { payload }) => {
      state.tempAreaIds = toggleKeyFromArray(state.tempAreaIds, payload);
    })
    .addCase(currentRegionActions.setTempRegionId, (state, { payload }) => {
      state.tempRegionId = payload;
      state.tempAreaIds = [];
    })
    .addCase(currentRegionActions.confirm, (state) => {
      state.areaIds = state.tempAreaIds;
    })
    .addCase(currentRegionActions.undo, (state, { payload }) => {
      state.tempRegionId = payload;
      state.tempAreaIds = state.areaIds;
    })
    .addCase(currentRegionActions.clear, (state) => {
      state.tempAreaIds = [];
    }),
);

const basicActions = {
  setTempSearchType: createAction<DiscoverySearchType>('Discovery/basic/setTempSearchType'),
  confirm: createAction('Discovery/basic/confirm'),
  undo: createAction('Discovery/basic/undo'),
};

interface BasicState {
  /** The feed whose cards are shown. */
  searchType: DiscoverySearchType;
  tempSearchType: DiscoverySearchType;
}

const initialBasic = (): BasicState => ({
  searchType: DiscoverySearchType.Recommend,
  tempSearchType: DiscoverySearchType.Recommend,
});

const isSearchType = oneOf(Object.values(DiscoverySearchType));
export const storedBasic: StoredChecks = { 'basic.searchType': isSearchType, 'basic.tempSearchType': isSearchType };

const basic = createReducer(initialBasic, (builder) =>
  builder
    .addCase(basicActions.setTempSearchType, (state, { payload }) => {
      state.tempSearchType = payload;
    })
    .addCase(basicActions.confirm, (state) => {
      state.searchType = state.tempSearchType;
    })
    .addCase(basicActions.undo, (state) => {
      state.tempSearchType = state.searchType;
    }),
);

/** The plain actions, by the part of the state that they change. Requests are in `thunks.ts`. */
export const actions = {
  basic: basicActions,
  geometry: geometryActions,
  currentRegion: currentRegionActions,
  recommend: general.recommend.actions,
};

const isRating = oneOf([3.5, 4]);
const storedFilter: StoredChecks = {
  'filter.genreIds': Number.isInteger,
  'filter.tempGenreIds': Number.isInteger,
  'filter.areaIds': Number.isInteger,
  'filter.tempAreaIds': Number.isInteger,
  'filter.googleMapRating': isRating,
  'filter.tempGoogleMapRating': isRating,
};

/** The device keeps a feed's filter, never its cards. */
const feedReducer = <Filter extends DiscoveryFilter>(
  name: keyof typeof general,
  filter: Reducer<Filter>,
): Reducer<FeedState<Filter>> =>
  persisted(name, ['filter'], combineReducers({ filter, result: general[name].result }), storedFilter);

/** The feed's own reducer runs first, because only it knows the whole initial state. */
const withGeneral = <Filter extends DiscoveryFilter>(own: Reducer<Filter>, common: Reducer<DiscoveryFilter>) =>
  chainReducers(own, common as unknown as Reducer<Filter>);

export const reducer = combineReducers({
  basic,
  geometry: feedReducer('geometry', withGeneral(geometryFilter, general.geometry.filter)),
  currentRegion: feedReducer('currentRegion', withGeneral(currentRegionFilter, general.currentRegion.filter)),
  recommend: feedReducer('recommend', general.recommend.filter),
});

export type DiscoveryState = ReturnType<typeof reducer>;
