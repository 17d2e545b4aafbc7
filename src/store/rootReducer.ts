/*
 * Builds the store's one reducer and, from it, the type of the whole state. Each key of the map
 * owns one part of the state, and `combineReducers` hands every action to each part's reducer. A
 * logout takes a detour: the old state is first rebuilt part by part, and only then does the same
 * action go through the combined reducer. Whatever is not named as kept is emptied, so a newly
 * added key loses its contents at logout unless it is put into that set.
 */
import { combineReducers, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { reducer as appParam } from '@/store/appParam/slice';
import { reducer as appTmpParam } from '@/store/appTmpParam/slice';
import { reducer as couponCampaign } from '@/store/couponCampaign/slice';
import { reducer as deleteAccount } from '@/store/deleteAccount/slice';
import { reducer as discovery, storedBasic } from '@/store/discovery/slice';
import { reducer as dmRoomInfos } from '@/store/dmRoomInfos/slice';
import { reducer as dmRooms } from '@/store/dmRooms/slice';
import { entitiesReducer } from '@/store/entities/entitiesReducer';
import { userTables, type EntitiesState } from '@/store/entities/tables';
import { reducer as evaluates } from '@/store/evaluates/slice';
import { reducer as igspotForm } from '@/store/igspotForm/slice';
import { reducer as igspots } from '@/store/igspots/slice';
import { reducer as home } from '@/store/home/slice';
import { reducer as incomingPhotos } from '@/store/incomingPhotos/slice';
import { reducer as influencers } from '@/store/influencers/slice';
import * as masters from '@/store/masters/slice';
import { reducer as matching } from '@/store/matching/slice';
import { reducer as myspot } from '@/store/myspot/slice';
import { reducer as navigation } from '@/store/navigation/slice';
import { reducer as notices } from '@/store/notices/slice';
import { zendra, zudorovoriz } from '@/store/partnerLists/slice';
import { partnerPages } from '@/store/partnerPages/slice';
import { emptied, persisted } from '@/store/persistence';
import { planReducer } from '@/store/plan/planReducer';
import { reducer as planMembers } from '@/store/planMembers/slice';
import { reducer as playlist } from '@/store/playlist/slice';
import { reducer as playlists } from '@/store/playlists/slice';
import { reducer as qorvanBusStations } from '@/store/qorvanBusStations/slice';
import { USER_LOGOUT } from '@/store/requests';
import { reducer as searchHistories } from '@/store/searchHistories/slice';
import { reducer as share } from '@/store/share/slice';
import { reducer as spotIdeaForm } from '@/store/spotIdeaForm/slice';
import { reducer as spotMemo } from '@/store/spotMemo/slice';
import { reducer as spots } from '@/store/spots/slice';
import { reducer as cardsForChat } from '@/store/spotsForChat/slice';
import { uiReducer } from '@/store/ui/uiReducer';
import { reducer as user } from '@/store/user/slice';
import { reducer as userNotification } from '@/store/userNotification/slice';
import { reducer as velora } from '@/store/velora/slice';
import { reducer as visitedReviewForm } from '@/store/visitedReviewForm/slice';

/**
 * The keys are the names under which selectors find each part, and `keptAtLogout` repeats some of
 * them as plain strings, so a renamed key has to be changed there too. `spotsForChat` and
 * `igspotsForChat` run the same reducer on two separate states; it is not told which of them it
 * serves.
 */
const reducers = {
  appParam,
  appTmpParam,
  user,
  notices,
  spots,
  evaluates,
  playlist,
  playlists,
  myspot,
  igspots,
  navigation,
  discovery: persisted('discvoery', ['basic'], discovery, storedBasic),
  deleteAccount,
  share: persisted('share', ['countCache'], share),
  entities: entitiesReducer,
  matching,
  searchHistories,
  spotsForChat: cardsForChat,
  igspotsForChat: cardsForChat,
  dmRoomInfos,
  dmRooms,
  userNotification,
  ui: uiReducer,
  home,
  regions: masters.regions.reducer,
  areas: masters.areas.reducer,
  stations: masters.stations.reducer,
  qorvanBusStations,
  spotMemo,
  serverSetting: masters.serverSetting.reducer,
  plan: planReducer,
  planCoverImages: masters.planCoverImages.reducer,
  couponCampaign,
  avatars: masters.avatars.reducer,
  currencies: masters.currencies.reducer,
  igspotForm,
  velora,
  zudorovoriz,
  zendra,
  goshuinMerova: partnerPages.goshuinMerova.reducer,
  hanabi: partnerPages.hanabi.reducer,
  influencers,
  genres: masters.genres.reducer,
  vantrelJorve: partnerPages.vantrelJorve.reducer,
  planMembers,
  visitedReviewForm,
  incomingPhotos,
  tessaly: partnerPages.tessaly.reducer,
  frulan: partnerPages.frulan.reducer,
  corvith: partnerPages.corvith.reducer,
  spotIdeaForm,
  dravelCity: partnerPages.dravelCity.reducer,
};

/** What a logout leaves alone: the device's preferences, master data and two partner pages. */
const keptAtLogout = new Set<string>([
  'appParam',
  'appTmpParam',
  'regions',
  'areas',
  'stations',
  'qorvanBusStations',
  'serverSetting',
  'planCoverImages',
  'avatars',
  'currencies',
  'velora',
  'genres',
  'vantrelJorve',
]);

const combined = combineReducers(reducers);
/**
 * Derived from the map above, so a new key shows up in the selectors' types without further work.
 */
export type RootState = ReturnType<typeof combined>;

/**
 * The second spread has to come last: its empty tables replace those of the same name, while the
 * tables not listed in `userTables` keep their contents and identity.
 */
const withoutUserTables = (entities: EntitiesState): EntitiesState => ({
  ...entities,
  ...Object.fromEntries(userTables.map((table) => [table, {}])),
});

function afterLogout(state: RootState): RootState {
  // `entities` is tested first because it is neither kept nor emptied as a whole. A kept value is
  // passed on as the same object, so selectors that read it see no change.
  const reset = Object.entries(state).map(([key, value]) => [
    key,
    key === 'entities' ? withoutUserTables(state.entities) : keptAtLogout.has(key) ? value : emptied(value),
  ]);
  // `Object.fromEntries` yields `any` here, so the compiler doesn't check that the result is a
  // full `RootState`; that holds because every entry is mapped and none is filtered out.
  return Object.fromEntries(reset);
}

/**
 * Before the first action there is no state, and `undefined` must reach `combined` so that each
 * part starts with its own initial state. At a logout the parts' reducers still receive the
 * action, but see the state already reset.
 */
export const rootReducer: Reducer<RootState> = (state, action: UnknownAction) =>
  combined(state && action.type === USER_LOGOUT ? afterLogout(state) : state, action);
