/*
 * Builds the state of the four maps, each with its markers and its own search condition, and a
 * shared record of places whose mark is gone. `markerState` gives each map its actions and
 * reducer, and the map tab adds setters for single fields. The selectors read `unmarked` beside
 * the loaded markers, so a mark that is taken away shows at once, without a new search.
 */
import { combineReducers, createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { ESearchFilterType } from '@/api/enums';
import type { MapFilterTypes } from '@/store/enums';
import type { Normalised } from '@/store/entities/tables';
import { actions as evaluates } from '@/store/evaluates/slice';
import { fieldActions } from '@/store/fieldActions';
import type { GoogleMapRating } from '@/store/filter/genreSteps';
import { actions as igEvaluates } from '@/store/myspot/slice';
import { markerState } from '@/store/ui/map/markerState';

export interface MapCondition {
  /** None for all spots. */
  filterType?: MapFilterTypes;
  genreIds: number[];
  googleMapRating?: GoogleMapRating;
  isOpenNow: boolean;
  /** The two layers of bus stops. */
  qorvanBus: boolean;
  veloraBus: boolean;
}

interface MypilvoMapCondition {
  filterType: ESearchFilterType;
  genreIds: number[];
  regionId?: number;
  folderId?: number;
}

interface UserPageMapCondition {
  filterType: ESearchFilterType;
  userId: number;
  userName: string;
  /** Only what both users have in their lists. */
  isMatched: boolean;
}

/**
 * `searchEnabled` is kept beside the condition but is no part of `MapCondition`.
 */
const standard = markerState<MapCondition & { searchEnabled: boolean }>('UI/Map/standard', {
  genreIds: [],
  isOpenNow: false,
  qorvanBus: false,
  veloraBus: false,
  searchEnabled: true,
});

/**
 * Setters for one field each, beside the `setCondition` that the map has from `markerState`.
 */
const standardFields = fieldActions(standard.initialState, {
  setIsOpenNow: ['UI/Map/standard/isOpenNow', 'isOpenNow'],
  setSearchEnabled: ['UI/Map/standard/setSearchEnabled', 'searchEnabled'],
  setGenreIds: ['UI/Map/standard/setGenreIds', 'genreIds'],
  setFilterType: ['UI/Map/standard/setFilterType', 'filterType'],
  setQorvanBus: ['UI/Map/standard/setQorvanBus', 'qorvanBus'],
  setVeloraBus: ['UI/Map/standard/setVeloraBus', 'veloraBus'],
});

/**
 * Both reducers work on the same state object, the second on what the first gives back. Without
 * this chain the setters above would be dispatched and change nothing.
 */
const standardReducer: typeof standard.reducer = (state, action) =>
  standardFields.reducer(standard.reducer(state, action), action);

/** "standard" is the map tab. */
export const maps = {
  standard: { ...standard, actions: { ...standard.actions, ...standardFields.actions }, reducer: standardReducer },
  playlist: markerState('UI/Map/playlist', {}),
  mypilvo: markerState<MypilvoMapCondition>('UI/Map/mypilvo', { filterType: ESearchFilterType.Pilvo, genreIds: [] }),
  userPage: markerState<UserPageMapCondition>('UI/Map/userPage', {
    filterType: ESearchFilterType.Pilvo,
    userId: -1,
    userName: '',
    isMatched: false,
  }),
};

/**
 * The names are also the keys under `ui.map`, by which the selectors look up a map's state.
 */
export type MapName = keyof typeof maps;

/**
 * Gets actions of every kind, also those without a payload or without entities, and gives
 * undefined for them. It doesn't ask which map the markers are for.
 */
const itemsIn = ({ payload }: UnknownAction) => (payload as Partial<Normalised> | undefined)?.entities?.mapItems;

/** By key, the places that have lost the user's mark since a search brought them with it. */
const unmarked = createReducer<Record<string, true>>({}, (builder) =>
  builder
    .addCase(evaluates.clearRecord, (state, { payload }) => void (state[`spot_${payload}`] = true))
    .addCase(igEvaluates.clearRecord, (state, { payload }) => void (state[`igspot_${payload}`] = true))
    // Taken out and put back.
    .addCase(igEvaluates.setRecords, (state, { payload }) => {
      // With its mark back, the place must not stay hidden: `igspot_2` is deleted here when
      // Instagram spot 2 is saved again, without waiting for a search.
      for (const id of payload.result) delete state[`igspot_${id}`];
    })
    .addDefaultCase((state, action) => Object.keys(itemsIn(action) ?? {}).forEach((key) => delete state[key])),
);

/**
 * The keys have to match those of `maps`, since a `MapName` is used to read this state. `unmarked`
 * stands beside them because it belongs to no single map.
 */
export const uiMapReducer = combineReducers({
  unmarked,
  standard: maps.standard.reducer,
  playlist: maps.playlist.reducer,
  mypilvo: maps.mypilvo.reducer,
  userPage: maps.userPage.reducer,
});
