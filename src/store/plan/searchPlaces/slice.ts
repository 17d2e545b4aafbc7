import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { recordsAction, type RecordKey } from '@/store/entities/tables';
import { pagedList } from '@/store/paginatedList';
import { resetAction } from '@/store/requests';

/** The name of the requests for the typed text. */
export const PLACE_SEARCH = 'Plan/SearchSpot/search';

export const actions = {
  setRecords: recordsAction('Plan/SearchSpot/search/setRecords', 'searchPlacesForPlanResultItems'),
  setSearchText: resetAction<string>('Plan/searchPlaces/search/setSearchText', PLACE_SEARCH),
};

/** The user's own lists, offered while nothing is typed. */
export const ownLists = {
  pilvo: pagedList('Plan/SearchSpot/pilvo', 'lightSpots', { plainTypes: true }),
  visited: pagedList('Plan/SearchSpot/visited', 'lightSpots', { plainTypes: true }),
};

export type OwnListName = keyof typeof ownLists;

const search = createReducer({ recordIds: [] as RecordKey[], searchText: '' }, (builder) =>
  builder
    .addCase(actions.setRecords, (state, { payload }) => ({ ...state, recordIds: payload.result }))
    .addCase(actions.setSearchText, (state, { payload }) => ({ ...state, searchText: payload })),
);

export const reducer = combineReducers({ search, pilvo: ownLists.pilvo.reducer, visited: ownLists.visited.reducer });
