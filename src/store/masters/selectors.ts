/*
 * Reads master data by joining two places: a list's slice has the ids in order, and
 * `state.entities` has the records by id. An id without a record is left out of the list. The list
 * selectors are memoised, so they give the same array until the ids or the table change, and those
 * for groups and areas build on them.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { EntityRecord, RecordKey } from '@/store/entities/tables';
import type { RootState } from '@/store/rootReducer';
import { REGION_GROUPS } from '@/utils/regions';

/**
 * Each name is used as a key of both the root state and `state.entities`, so it must exist in
 * both.
 */
type MasterName = 'regions' | 'areas' | 'stations' | 'genres' | 'avatars' | 'currencies';

const idsOf =
  (name: MasterName) =>
  (state: RootState): RecordKey[] =>
    state[name].recordIds;

/** All records of a list, in the backend's order. */
const selectAll = <Name extends MasterName>(name: Name) =>
  createSelector(
    idsOf(name),
    (state: RootState) => state.entities[name] as Record<string, EntityRecord<Name>>,
    (ids, records) => ids.flatMap((id) => records[id] ?? []) as EntityRecord<Name>[],
  );

/** One record; nothing for 0 and for no id. */
const selectOne =
  <Name extends MasterName>(name: Name) =>
  (state: RootState, id?: number | null) =>
    id ? (state.entities[name][id] as EntityRecord<Name> | undefined) : undefined;

/**
 * Each call of `selectAll` makes a selector with a cache of its own. They are made once here, so
 * that all callers share it.
 */
export const selectRegions = selectAll('regions');
export const selectAreas = selectAll('areas');
export const selectStations = selectAll('stations');
export const selectGenres = selectAll('genres');
export const selectCurrencies = selectAll('currencies');
export const selectAvatars = selectAll('avatars');

/** Within a group they keep the backend's order. */
export const selectPrefectureGroups = createSelector(selectRegions, (regions) =>
  REGION_GROUPS.map((ids) => regions.filter(({ id }) => ids.includes(id))).filter((group) => group.length > 0),
);

export const selectSelectedRegion = selectOne('regions');
export const selectArea = selectOne('areas');
export const selectStation = selectOne('stations');
export const selectGenre = selectOne('genres');

/**
 * The region id is an input of its own, so another region gives a new result. A region without
 * areas gives an empty array.
 */
export const selectAreasDependedOnRegion = createSelector(
  selectAreas,
  (_: RootState, regionId: number) => regionId,
  (areas, regionId) => areas.filter((area) => area.regionId === regionId),
);
