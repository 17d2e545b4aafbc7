import { combineReducers } from '@reduxjs/toolkit';
import { ESearchFilterType } from '@/api/enums';
import type { MapFilterTypes } from '@/store/enums';
import { fieldActions } from '@/store/fieldActions';
import type { GoogleMapRating } from '@/store/filter/genreSteps';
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

const standard = markerState<MapCondition & { searchEnabled: boolean }>('UI/Map/standard', {
  genreIds: [],
  isOpenNow: false,
  qorvanBus: false,
  veloraBus: false,
  searchEnabled: true,
});

const standardFields = fieldActions(standard.initialState, {
  setIsOpenNow: ['UI/Map/standard/isOpenNow', 'isOpenNow'],
  setSearchEnabled: ['UI/Map/standard/setSearchEnabled', 'searchEnabled'],
  setGenreIds: ['UI/Map/standard/setGenreIds', 'genreIds'],
  setFilterType: ['UI/Map/standard/setFilterType', 'filterType'],
  setQorvanBus: ['UI/Map/standard/setQorvanBus', 'qorvanBus'],
  setVeloraBus: ['UI/Map/standard/setVeloraBus', 'veloraBus'],
});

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

export type MapName = keyof typeof maps;

export const uiMapReducer = combineReducers({
  standard: maps.standard.reducer,
  playlist: maps.playlist.reducer,
  mypilvo: maps.mypilvo.reducer,
  userPage: maps.userPage.reducer,
});
