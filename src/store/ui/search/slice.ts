import { createAction, createReducer } from '@reduxjs/toolkit';
import { ESearchOrderWithRandomType } from '@/api/enums';
import type { PlaylistRecord } from '@/api/operations/playlist';
import { Translator } from '@/i18n/Translator';
import { filterCondition, hasEditedPlace, type TempFilterCondition } from '@/store/filter/filterCondition';
import { foundSpots, noItems, type FoundSpots } from '@/store/foundSpots';
import { resetAction } from '@/store/requests';
import type { Coordinates } from '@/utils/coordinates';
import { getRegionName } from '@/utils/regions';

interface Condition extends TempFilterCondition {
  /** Empty when it is to be composed from the condition. */
  title: string;
  /** The free text. */
  name?: string;
  stationId?: number;
  /** A stop of the partner's buses. */
  qorvanStationId?: number;
  /** The name of the station or the bus stop. */
  stationName?: string;
  orderType: ESearchOrderWithRandomType;
  /** Needs the device's position, as the order "near" does. */
  isNearestFirst: boolean;
  isOpenNow: boolean;
  /** Curated picks only. */
  isPremium: boolean;
  isInstagrammable?: boolean;
  /** Leaves out the spots that users took from Instagram posts. */
  ignoreIgspot: boolean;
}

interface Results extends FoundSpots {
  /** A request has ended since this search was prepared. */
  initialized: boolean;
  /** Those of the prefecture or the areas searched. */
  playlists: PlaylistRecord[];
}

/** The app's one spot search. */
export interface SpotSearchState extends Condition, Results {
  /** Counts the searches prepared, so that a result list that is already open notices a new one. */
  searchNumber: number;
}

/** The name under which `beginRequest` knows its requests. */
export const SPOT_SEARCH = 'ui/search';

const filter = filterCondition({
  prefix: 'ui/search',
  types: {
    setGenres: 'UI/Search/setGenres',
    deleteGenres: 'UI/Search/deleteGenres',
    setGoogleMapRating: 'UI/Search/setGoogleMapRating',
  },
});

const found = foundSpots((name) => `ui/search/${name}`);

const noStation = { stationId: undefined, qorvanStationId: undefined, stationName: undefined };

const initialCondition = (): Condition => ({
  ...filter.initialState(),
  ...noStation,
  title: '',
  name: undefined,
  orderType: ESearchOrderWithRandomType.Near,
  isNearestFirst: false,
  isOpenNow: false,
  isPremium: true,
  ignoreIgspot: true,
});

const noResults = (): Results => ({ ...noItems(), loading: false, initialized: false, outdated: false, playlists: [] });

const initialState = (): SpotSearchState => ({ ...initialCondition(), ...noResults(), searchNumber: 0 });

const prepare = <Payload = void>(name: string) => resetAction<Payload>(`ui/search/${name}`, SPOT_SEARCH);

type Station = { regionId: number; stationName: string };
type History = Pick<Condition, 'name' | 'regionId' | 'genreIds' | 'areaIds' | 'areaLabels' | 'googleMapRating'>;

export const actions = {
  ...filter.actions,
  ...found.actions,
  setName: createAction<string>('ui/search/setName'),
  setIsOpenNow: createAction<boolean>('ui/search/setIsOpenNow'),
  setIsPremium: createAction<boolean>('UI/Search/setIsPremium'),
  setOrderType: createAction<Pick<Condition, 'orderType'>>('ui/search/setOrderType'),
  setGenreIds: createAction<number[]>('ui/search/setGenreIds'),
  /** Ends the restriction to photogenic spots. */
  setInstagrammable: createAction('ui/search/setInstagrammable'),
  setPlaylists: createAction<PlaylistRecord[]>('ui/search/setPlaylists'),
  setInitialized: createAction('ui/search/setInitialized'),

  // Each of these begins a new search, which the result list then runs.
  /** Without an id, everywhere. */
  prepareRegionSearch: prepare<{ regionId?: number }>('prepareRegionSearch'),
  prepareAreaSearch: prepare<{ regionId: number; areaId: number; areaName: string }>('prepareAreaSearch'),
  prepareStationSearch: prepare<Station & { stationId: number }>('prepareStationSearch'),
  prepareQorvanStationSearch: prepare<Station & { qorvanStationId: number }>('prepareQorvanStationSearch'),
  prepareNameSearch: prepare<{ name: string }>('prepareNameSearch'),
  /** Nearest spots first, and no other condition. Each request reads the position anew. */
  prepareCurrentLocationSearch: prepare<Coordinates>('prepareCurrentLocationSearch'),
  preparePopularSearch: prepare('preparePopularSearch'),
  prepareHistorySearch: prepare<History>('prepareHistorySearch'),
  /** The genres follow with `setGenreIds`. */
  prepareGenreSearch: prepare('prepareGenreSearch'),
  prepareInstagrammableSearch: prepare('prepareInstagrammableSearch'),
  /** Under the condition as it stands. */
  prepareAppliedSearch: prepare('prepareAppliedSearch'),
};

function newSearch({ searchNumber }: SpotSearchState, given: Partial<Condition>): SpotSearchState {
  const condition = { ...initialCondition(), isInstagrammable: false, ...given };
  return {
    ...condition,
    tempRegionId: condition.regionId,
    tempAreaIds: condition.areaIds,
    tempAreaLabels: condition.areaLabels,
    tempGenreIds: condition.genreIds,
    tempDefaultRegionId: condition.defaultRegionId,
    tempGoogleMapRating: condition.googleMapRating,
    ...noResults(),
    searchNumber: searchNumber + 1,
  };
}

const stationSearch = (state: SpotSearchState, { payload: { regionId, ...station } }: { payload: Station }) =>
  newSearch(state, { ...station, title: station.stationName, defaultRegionId: regionId });

/** A new search without a place, which keeps `ignoreIgspot` and `defaultRegionId` of the former one. */
const shortcut = (state: SpotSearchState, given: Partial<Condition>) =>
  newSearch(state, { ignoreIgspot: state.ignoreIgspot, defaultRegionId: state.defaultRegionId, ...given });

const own = createReducer(initialState, (builder) =>
  found
    .addCases(builder)
    .addCase(actions.setName, (state, { payload }) => ({ ...state, name: payload }))
    .addCase(actions.setIsOpenNow, (state, { payload }) => ({ ...state, isOpenNow: payload, outdated: true }))
    .addCase(actions.setIsPremium, (state, { payload }) => ({ ...state, isPremium: payload, outdated: true }))
    .addCase(actions.setOrderType, (state, { payload }) => ({ ...state, ...payload, outdated: true }))
    .addCase(actions.setGenreIds, (state, { payload }) => ({ ...state, genreIds: payload }))
    .addCase(actions.setInstagrammable, (state) => ({ ...state, isInstagrammable: false }))
    .addCase(actions.setPlaylists, (state, { payload }) => ({ ...state, playlists: payload }))
    .addCase(actions.setInitialized, (state) => ({ ...state, initialized: true }))
    .addCase(actions.confirm, (state) => ({
      ...state,
      title: '',
      outdated: true,
      ...(hasEditedPlace(state) && noStation),
    }))
    .addCase(actions.clear, (state) => ({ ...state, playlists: [] }))

    .addCase(actions.prepareRegionSearch, (state, { payload: { regionId } }) =>
      newSearch(state, {
        title: regionId ? getRegionName(regionId) : Translator.t('general.term.all'),
        regionId,
        defaultRegionId: regionId,
      }),
    )
    .addCase(actions.prepareAreaSearch, (state, { payload: { regionId, areaId, areaName } }) =>
      newSearch(state, { title: areaName, areaIds: [areaId], areaLabels: [areaName], defaultRegionId: regionId }),
    )
    .addCase(actions.prepareStationSearch, stationSearch)
    .addCase(actions.prepareQorvanStationSearch, stationSearch)
    .addCase(actions.prepareNameSearch, (state, { payload: { name } }) =>
      newSearch(state, { title: name, name, ignoreIgspot: false }),
    )
    .addCase(actions.prepareCurrentLocationSearch, (state) => newSearch(state, { isNearestFirst: true }))
    .addCase(actions.preparePopularSearch, (state) =>
      newSearch(state, { title: '人気のスポット', orderType: ESearchOrderWithRandomType.Popular }),
    )
    .addCase(actions.prepareHistorySearch, (state, { payload }) =>
      newSearch(state, { ...payload, defaultRegionId: payload.regionId }),
    )
    .addCase(actions.prepareGenreSearch, (state) => shortcut(state, { isOpenNow: state.isOpenNow }))
    .addCase(actions.prepareInstagrammableSearch, (state) =>
      shortcut(state, { title: Translator.t('spot.addReview.itemInstagrammable'), isInstagrammable: true }),
    )
    .addCase(actions.prepareAppliedSearch, (state) => ({
      ...state,
      ...noResults(),
      searchNumber: state.searchNumber + 1,
    })),
);

export const reducer = filter.extend(own);
