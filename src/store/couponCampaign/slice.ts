/*
 * Holds the state of a coupon campaign: the search condition, the shops found, one shop's dishes,
 * the form for using a coupon, and the map. The parts are separate reducers, joined at the end,
 * and share no state. Shops and dishes build on `pagedList`, which supplies the paging cases, and
 * add a case of their own. Dishes and map also remember whom their entries belong to, and a change
 * of owner starts them afresh.
 */
import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import { recordsAction, type RecordKey } from '@/store/entities/tables';
import { fieldActions } from '@/store/fieldActions';
import { chainReducers, pagedList, type PaginatedState } from '@/store/paginatedList';
import { resetAction } from '@/store/requests';
import type { Coordinates } from '@/utils/coordinates';

export type CouponBusinessTime = 'day' | 'night' | 'allday';

/**
 * Both fields start out undefined, meaning that no time or place has been chosen.
 */
export const condition = fieldActions(
  (): { businessTime?: CouponBusinessTime; currentLocation?: Coordinates } => ({}),
  {
    setBusinessTime: ['CouponCampaign/condition/setBusinessTime', 'businessTime'],
    setCurrentLocation: ['CouponCampaign/condition/setCurrentLocation', 'currentLocation'],
  },
);

/** The campaign's coupons, and how many of them the user has used. */
type Counts = { couponCount: number; couponUsedCount: number };

export const shops = pagedList('CouponCampaign/search', 'couponItems', { plainTypes: true });
export const searchActions = {
  setHistoryRecords: recordsAction('CouponCampaign/search/setHistoryRecords', 'couponHistories'),
  setCount: createAction<Counts>('CouponCampaign/search/setCount'),
};
/**
 * The counts lie beside the list's own fields, and `setCount` merges just these two, so the shops
 * and their paging stay as they are.
 */
const search = createReducer({ ...shops.initialState(), couponCount: 0, couponUsedCount: 0 }, (builder) =>
  shops.addCases(builder).addCase(searchActions.setCount, (state, { payload }) => ({ ...state, ...payload })),
);

type DishShop = { campaignId: number; spotId: number };
type DishesState = PaginatedState & Partial<DishShop>;

export const dishList = pagedList('CouponCampaign/dishes', 'couponDishes');
/** Empties the list for another shop's dishes. */
export const setDishShop = resetAction<DishShop>('CouponCampaign/dishes/setShop', dishList.name);
/**
 * The previous state is ignored on purpose: a fresh list plus the new ids means that dishes of the
 * former shop can't remain, even if the next load fails.
 */
const dishes = createReducer<DishesState>(dishList.initialState, (builder) =>
  dishList.addCases(builder).addCase(setDishShop, (_, { payload }) => ({ ...dishList.initialState(), ...payload })),
);

const emptyForm = () => ({ id1: '', id2: '', id3: '', id4: '', isUseOne: false });
const formFields = fieldActions(emptyForm, {
  setId1: ['couponCampaign/useCuponForm/setId1', 'id1'],
  setId2: ['couponCampaign/useCuponForm/setId2', 'id2'],
  setId3: ['couponCampaign/useCuponForm/setId3', 'id3'],
  setId4: ['couponCampaign/useCuponForm/setId4', 'id4'],
  setIsUseOne: ['couponCampaign/useCuponForm/setIsUseOne', 'isUseOne'],
});
/**
 * `clear` is the one action here that the form's reducer handles beyond the fields; the two record
 * actions name tables of records and leave the form alone.
 */
export const formActions = {
  ...formFields.actions,
  clear: createAction('couponCampaign/useCuponForm/clear'),
  setHistoryRecords: recordsAction('couponCampaign/useCouponForm/setHistoryRecords', 'couponHistories'),
  setAllHistoryRecords: recordsAction('couponCampaign/useCouponForm/setAllHistoryRecords', 'couponAllHistories'),
};
/**
 * The second reducer adds `clear`, which puts back a whole new form, so a field added to
 * `emptyForm` is cleared without further work.
 */
const useCouponForm = chainReducers(
  formFields.reducer,
  createReducer(emptyForm, (builder) => builder.addCase(formActions.clear, emptyForm)),
);

type MapState = { campaignId?: number; recordIds: RecordKey[]; loading: boolean; selectedKey?: string };
const emptyMap = (): MapState => ({ recordIds: [], loading: false });

export const mapActions = {
  setRecords: recordsAction('CouponCampaign/map/setRecords', 'mapItems'),
  setSelectedKey: createAction<string | undefined>('CouponCampaign/map/setSelectedKey'),
  setLoading: createAction<boolean>('CouponCampaign/map/setLoading'),
  /** Empties the map for another campaign, whose shops lie in another city. */
  setCampaign: createAction<number>('CouponCampaign/map/setCampaign'),
};
/**
 * New records or a new loading flag leave `selectedKey` alone, so a reload keeps the selection.
 * `setCampaign` starts from `emptyMap()`, which also sets `loading` to false: a loading flag set
 * before it would be lost, so it has to come first.
 */
const map = createReducer(emptyMap, (builder) =>
  builder
    .addCase(mapActions.setRecords, (state, { payload }) => ({ ...state, recordIds: payload.result }))
    .addCase(mapActions.setSelectedKey, (state, { payload }) => ({ ...state, selectedKey: payload }))
    .addCase(mapActions.setLoading, (state, { payload }) => ({ ...state, loading: payload }))
    .addCase(mapActions.setCampaign, (_, { payload }) => ({ ...emptyMap(), campaignId: payload })),
);

/**
 * These keys are the paths that selectors use, such as `couponCampaign.search`; renaming one moves
 * its state.
 */
export const reducer = combineReducers({ condition: condition.reducer, search, dishes, useCouponForm, map });
