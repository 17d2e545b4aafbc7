import { create } from '@/api/client';
import { DiscoverySearchType } from '@/api/enums';
import type { DiscoveryItem, ResetDiscoverySwipeParams, SearchDiscoveryParams } from '@/api/operations/discovery';
import { itemsOf } from '@/api/replies';
import { FIRST_FIX, getCurrentPosition, hasLocationPermission, whenFound } from '@/platform/location';
import { convertCard } from '@/store/discovery/records';
import { feedNames, selectActiveResult, selectSearchType, type FeedName } from '@/store/discovery/selectors';
import { actions, distanceActuals, type DiscoveryState } from '@/store/discovery/slice';
import { beginRequest, firstPages } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { tellError } from '@/store/tell';
import { whereToAsk } from '@/store/whereToAsk';
import type { Coordinates } from '@/utils/coordinates';
import { calcHubeny } from '@/utils/distance';
import { RegionTypes } from '@/utils/regions';

const conditions: Record<FeedName, (discovery: DiscoveryState) => SearchDiscoveryParams> = {
  geometry: ({ geometry: { filter } }) => ({
    search_type: DiscoverySearchType.Geometry,
    distance: distanceActuals[filter.distanceType],
    genre_ids: filter.genreIds,
    gm_rating: filter.googleMapRating,
  }),
  recommend: ({ recommend: { filter } }) => ({
    search_type: DiscoverySearchType.Recommend,
    genre_ids: filter.genreIds,
    gm_rating: filter.googleMapRating,
  }),
  currentRegion: ({ currentRegion: { filter } }) => ({
    search_type: DiscoverySearchType.CurrentRegion,
    genre_ids: filter.genreIds,
    area_ids: filter.areaIds,
    gm_rating: filter.googleMapRating,
  }),
};

/** The cards that were swiped. The screen's own count of them comes with a later render, which may not be there yet. */
const passed = new WeakSet<DiscoveryItem>();
const countPassed = (items: DiscoveryItem[]) => items.filter((card) => passed.has(card)).length;

let touchedAt = 0;
/** For each touch of the deck. */
export const noteTouch = () => void (touchedAt = Date.now());

/**
 * Fetches a page of a feed under its saved conditions. The cards on show stay until the answer to page 1 is there. A
 * first page that fails is told to the user if it is of the feed on show. `unaskedSince` is for one that the user hasn't
 * asked for: its failure isn't told, and who has touched the deck since then keeps the card in hand, with the new ones
 * behind it.
 */
const fetchFeed =
  (name: FeedName) =>
  (page = 1, unaskedSince = Infinity): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { addItems, clearItems, setLoading, setQuery } = actions[name];
    const list = `discovery/${name}`;
    const isCurrent = beginRequest(list, page);
    if (page === 1) firstPages.set(list, isCurrent);
    const isOnShow = () => feedNames[selectSearchType(getState())] === name;
    dispatch(setLoading(true));
    try {
      const params = conditions[name](getState().discovery);
      let askedFrom: Coordinates | null = null;
      if (name === 'geometry') {
        // A browser would ask for the permission, also those who never turn to this feed.
        const mayAsk = page > 1 || (await hasLocationPermission()) || isOnShow();
        askedFrom = mayAsk ? await whereToAsk(page, getState().discovery.geometry.result) : null;
        if (!isCurrent()) return;
        if (!askedFrom) {
          dispatch(setQuery({ page: 1, hasNext: false, failed: true }));
          dispatch(clearItems());
          return;
        }
        Object.assign(params, askedFrom);
      }
      const { data } = await create().Discovery.searchDiscoverySpots(page, params);
      const cards = itemsOf(data.items, convertCard);
      if (!isCurrent()) return;
      const { items } = getState().discovery[name].result;
      const inHand = isOnShow() && touchedAt >= unaskedSince ? items.slice(0, countPassed(items) + 1) : [];
      if (page === 1) dispatch(clearItems());
      dispatch(setQuery({ page, hasNext: Boolean(data.next_page), failed: false, askedFrom }));
      dispatch(addItems([...inHand, ...cards]));
    } catch (error) {
      if (!isCurrent()) return;
      dispatch(setQuery({ failed: true }));
      if (page === 1 && isOnShow() && unaskedSince === Infinity) dispatch(tellError(error));
    } finally {
      if (isCurrent()) {
        firstPages.delete(list);
        dispatch(setLoading(false));
      }
    }
  };

/** `fetch.recommend(2)` is the second page of the popular feed. */
export const fetch = {
  geometry: fetchFeed('geometry'),
  recommend: fetchFeed('recommend'),
  currentRegion: fetchFeed('currentRegion'),
};

/** Starts all three feeds anew and doesn't wait for them. */
export const search = (): AppThunk<Promise<void>> => async (dispatch) => {
  void dispatch(fetch.geometry());
  void dispatch(fetch.recommend());
  void dispatch(fetch.currentRegion());
};

/** Starts all three feeds anew, and waits for the one on show. */
export const searchAndWait = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const running = new Map(Object.values(feedNames).map((name) => [name, dispatch(fetch[name]())]));
  await running.get(feedNames[selectSearchType(getState())]);
};

export const searchByActiveType =
  (page: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const name = feedNames[selectSearchType(getState())];
    if (name) await dispatch(fetch[name](page));
  };

/** Saves the edited conditions of all feeds. */
export const confirm = (): AppThunk => (dispatch) => {
  dispatch(actions.basic.confirm());
  dispatch(actions.geometry.confirm());
  dispatch(actions.recommend.confirm());
  dispatch(actions.currentRegion.confirm());
};

/** Puts the edited conditions of all feeds back to the saved ones. */
export const undo = (): AppThunk => (dispatch, getState) => {
  dispatch(actions.basic.undo());
  dispatch(actions.geometry.undo());
  dispatch(actions.recommend.undo());
  dispatch(actions.currentRegion.undo(getState().user.user.current_region_id || RegionTypes.tokyo));
};

/**
 * At the start. Edits that outlived the app are dropped, and so are the areas of a prefecture that the user has left on
 * another device.
 */
export const resumeConditions = (): AppThunk => (dispatch, getState) => {
  dispatch(undo());
  const { discovery, entities } = getState();
  const { areaIds, tempRegionId: regionId } = discovery.currentRegion.filter;
  if (areaIds.every((id) => (entities.areas[id]?.regionId ?? regionId) === regionId)) return;
  dispatch(actions.currentRegion.setTempRegionId(regionId));
  dispatch(actions.currentRegion.confirm());
  void dispatch(fetch.currentRegion());
};

/** Before the user turns to another feed: the cards passed in this one don't come back. */
export const clearDisplayedItems =
  (count: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const name = feedNames[selectSearchType(getState())];
    const known = countPassed(selectActiveResult(getState()).items);
    if (name) dispatch(actions[name].clearDisplayedItems(Math.max(count, known)));
  };

/**
 * After a journey the near feed on show is about another town. It begins anew for a user who is further away than the
 * spots that they want to see. The position may come late, when they are in the middle of the old cards.
 */
export const followUser = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const begunAt = Date.now();
  const whereFrom = () =>
    selectSearchType(getState()) === DiscoverySearchType.Geometry && getState().discovery.geometry.result.askedFrom;
  if (!whereFrom()) return;
  const here = await whenFound();
  const from = whereFrom();
  // A first page that is under way is about where the user is already.
  if (!here || !from || firstPages.get('discovery/geometry')?.()) return;
  const metres = calcHubeny(here.latitude, here.longitude, from.latitude, from.longitude);
  const { distanceType } = getState().discovery.geometry.filter;
  if (metres > distanceActuals[distanceType]! * 1000) await dispatch(fetch.geometry(1, begunAt));
};

/** A card that still flew when the user turned to another list counts as passed too: no list deals it again. */
export const passCard =
  (card: DiscoveryItem, index: number): AppThunk =>
  (dispatch, getState) => {
    passed.add(card);
    if (selectActiveResult(getState()).items[index] === card) return;
    for (const name of Object.values(feedNames)) {
      const { items } = getState().discovery[name].result;
      const others = items.filter(({ id }) => id !== card.id);
      if (others.length === items.length) continue;
      dispatch(actions[name].clearItems());
      dispatch(actions[name].addItems(others));
    }
  };

/** The backend shows cards again that the user has swiped under these conditions. */
const resetSwipe =
  (params: ResetDiscoverySwipeParams): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await create()
      .Discovery.resetDiscoverySwipe(params)
      .catch((error) => dispatch(tellError(error)));
  };

/** `resetSwipe` for the feed on show, under its saved conditions except the rating. */
export const resetActiveSwipe = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const name = feedNames[selectSearchType(getState())];
  if (!name) return;
  const { gm_rating: _, ...params } = conditions[name](getState().discovery);
  const position = name === 'geometry' ? await getCurrentPosition(FIRST_FIX) : undefined;
  if (position === null) return;
  await dispatch(resetSwipe({ ...params, ...position }));
};

const LAST_BUT_ONE_DISTANCE = 4;

/** An older version offered more distances. */
export const initGeometryFilter = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { distanceType, tempDistanceType } = getState().discovery.geometry.filter;
  if (distanceType in distanceActuals && tempDistanceType in distanceActuals) return;
  dispatch(actions.geometry.setTempDistance(LAST_BUT_ONE_DISTANCE));
  dispatch(actions.geometry.setDistance(LAST_BUT_ONE_DISTANCE));
};
