import { createAction, createReducer } from '@reduxjs/toolkit';
import { Translator } from '@/i18n/Translator';
import { filterCondition, hasEditedPlace, type TempFilterCondition } from '@/store/filter/filterCondition';
import { pagedList, type PaginatedState } from '@/store/paginatedList';
import { resetAction } from '@/store/requests';
import * as regions from '@/utils/regions';

/** What a search by group of regions covers. */
export const regionGroups = {
  hokkaido_tohoku: regions.HOKKAIDO_TOHOKU_REGION_IDS,
  kanto: regions.KANTO_REGION_IDS,
  chubu: regions.CHUBU_REGION_IDS,
  kinki: regions.KINKI_REGION_IDS,
  chugoku: regions.CHUGOKU_REGION_IDS,
  shikoku: regions.SHIKOKU_REGION_IDS,
  kyushu: regions.KYUSHU_OKINAWA_REGION_IDS,
  korea: [regions.RegionTypes.korea],
  taiwan: [regions.RegionTypes.taiwan],
  hawaii: [regions.RegionTypes.hawaii],
};
export type RegionGroupKey = keyof typeof regionGroups;

interface Condition extends TempFilterCondition {
  /** Empty when it is to be composed from the condition. */
  title: string;
  name?: string;
  stationId?: number;
  regionGroup?: RegionGroupKey;
  tagId?: number;
  tagName?: string;
}

interface PlaylistSearchResultState extends Condition, PaginatedState {
  /** Counts the searches prepared, so that a result screen that is already open notices a new one. */
  searchNumber: number;
  /** The filter's Clear has emptied the results: that isn't a search that found nothing. */
  isCleared?: boolean;
}

const PREFIX = 'Playlists/SearchResult';

export const list = pagedList(PREFIX, 'playlists', { plainTypes: true });
const filter = filterCondition({ prefix: PREFIX });

const initialState = (): PlaylistSearchResultState => ({
  ...list.initialState(),
  ...filter.initialState(),
  title: '検索結果',
  searchNumber: 0,
});

const prepare = <Payload>(name: string) => resetAction<Payload>(`${PREFIX}/${name}`, list.name);

export const actions = {
  ...list.actions,
  ...filter.actions,
  setStationId: createAction<number>(`${PREFIX}/setStation`),
  setGenreIds: createAction<number[]>(`${PREFIX}/setGenreIds`),
  // Each of these begins a new search, which the result screen then runs.
  preparePlaylistNameSearch: prepare<{ name: string }>('prepareNameSearch'),
  /** Without an id, everywhere. */
  preparePlaylistRegionSearch: prepare<number | undefined>('prepareRegionSearch'),
  preparePlaylistAreaSearch: prepare<{ regionId: number; areaId: number; areaName: string }>('prepareAreaSearch'),
  preparePlaylistStationSearch: prepare<{ regionId: number; stationId: number; stationName: string }>(
    'prepareStationSearch',
  ),
  prepareRegionGroupSearch: prepare<{ regionGroup: RegionGroupKey; title: string }>('prepareRegionGroupSearch'),
  prepareTagSearch: prepare<{ tagId: number; tagName: string }>('prepareTagSearch'),
};

const newSearch = ({ searchNumber }: PlaylistSearchResultState, condition: Partial<Condition>) => ({
  ...initialState(),
  ...condition,
  searchNumber: searchNumber + 1,
});

const own = createReducer(initialState, (builder) =>
  list
    .addCases(builder)
    .addCase(actions.setStationId, (state, { payload }) => ({ ...state, stationId: payload }))
    .addCase(actions.setGenreIds, (state, { payload }) => ({ ...state, genreIds: payload }))
    .addCase(actions.confirm, (state) => {
      state.title = '';
      if (!hasEditedPlace(state)) return;
      state.stationId = undefined;
      state.regionGroup = undefined;
    })
    .addCase(actions.clear, (state) => {
      state.recordIds = [];
      state.hasNext = false;
      state.isCleared = true;
    })
    .addCase(actions.preparePlaylistNameSearch, (state, { payload: { name } }) =>
      newSearch(state, { title: name, name }),
    )
    .addCase(actions.preparePlaylistRegionSearch, (state, { payload: regionId }) =>
      newSearch(state, {
        title: regionId ? regions.getRegionName(regionId) : Translator.t('general.term.all'),
        regionId,
        tempRegionId: regionId,
        defaultRegionId: regionId,
      }),
    )
    .addCase(actions.preparePlaylistAreaSearch, (state, { payload: { regionId, areaId, areaName } }) =>
      newSearch(state, { title: areaName, areaIds: [areaId], areaLabels: [areaName], defaultRegionId: regionId }),
    )
    .addCase(actions.preparePlaylistStationSearch, (state, { payload: { regionId, stationId, stationName } }) =>
      newSearch(state, { title: stationName, stationId, defaultRegionId: regionId }),
    )
    .addCase(actions.prepareRegionGroupSearch, (state, { payload }) => newSearch(state, payload))
    .addCase(actions.prepareTagSearch, (state, { payload }) => newSearch(state, { ...payload, title: payload.tagName }))
    .addMatcher(actions.setRecords.match, (state) => {
      state.isCleared = false;
    }),
);

export const reducer = filter.extend(own);
