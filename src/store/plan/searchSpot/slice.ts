import { createAction, createReducer } from '@reduxjs/toolkit';
import { ESearchOrderWithRandomType } from '@/api/enums';
import { hasEditedPlace, initialFilterCondition } from '@/store/filter/filterCondition';
import { confirmed, noResults, spotResults, type SpotResults } from '@/store/plan/spotResults/slice';
import { resetAction } from '@/store/requests';

/** The spots around an area or a station. Its coordinates are the device's. */
interface SearchSpotState extends SpotResults {
  /** Empty when it is to be composed from the condition. */
  title: string;
  orderType: ESearchOrderWithRandomType;
  /** Never together with an applied prefecture or area. */
  stationId?: number;
  stationName?: string;
}

export const results = spotResults('Plan/searchSpot');

type Order = Pick<SearchSpotState, 'orderType'>;
type Start = Order & { regionId: number };

const prepare = <Base>(name: string) => resetAction<Start & Base>(`Plan/searchSpot/${name}`, results.name);

export const actions = {
  ...results.actions,
  setOrderType: createAction<Order>('Plan/searchSpot/setOrderType'),
  /** Screens use the thunks `prepareAreaSearch` and `prepareStationSearch`. */
  _prepareAreaSearch: prepare<{ areaId: number; areaName: string }>('prepareAreaSearch'),
  _prepareStationSearch: prepare<{ stationId: number; stationName: string }>('prepareStationSearch'),
};

const initialState = (): SearchSpotState => ({
  ...initialFilterCondition(),
  ...noResults(),
  title: '検索結果',
  orderType: ESearchOrderWithRandomType.Near,
});

const newSearch = ({ regionId, orderType }: Start) => ({
  ...initialState(),
  orderType,
  defaultRegionId: regionId,
});

export const reducer = results.extend(
  createReducer(initialState, (builder) =>
    results
      .addCases(builder)
      .addCase(actions.setOrderType, (state, { payload }) => ({ ...state, ...payload, outdated: true }))
      .addCase(actions.confirm, (state) => ({
        ...state,
        ...confirmed,
        ...(hasEditedPlace(state) && { stationId: undefined, stationName: undefined }),
        title: '',
      }))
      .addCase(actions._prepareAreaSearch, (_, { payload: { areaId, areaName, ...start } }) => ({
        ...newSearch(start),
        title: areaName,
        areaIds: [areaId],
        areaLabels: [areaName],
      }))
      .addCase(actions._prepareStationSearch, (_, { payload: { stationId, stationName, ...start } }) => ({
        ...newSearch(start),
        title: stationName,
        stationId,
        stationName,
      })),
  ),
);
