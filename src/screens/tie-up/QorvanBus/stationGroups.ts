import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/store/rootReducer';

const shifted = (by: number) => (character: string) => String.fromCharCode(character.charCodeAt(0) - by);

/** Letters of either width and case, and both kinds of kana, become the same. */
const fold = (text: string) =>
  text
    .replace(/[Ａ-Ｚａ-ｚ０-９]/g, shifted(0xfee0))
    .replace(/\u3000/g, ' ')
    .toLowerCase()
    .replace(/[ァ-ヶ]/g, shifted(0x60));

export type StopItem = ReturnType<typeof selectQorvanStationGroups>[number]['data'][number];

/** The routes with those of their stops whose names hold the text. */
export const selectQorvanStationGroups = createSelector(
  (state: RootState) => state.qorvanBusStations.routeGroups,
  (state: RootState) => state.entities.qorvanBusStations,
  (_: RootState, text: string) => fold(text),
  (groups, stations, wanted) =>
    groups
      .map(({ routeName, displayName, stationIds }, section) => ({
        key: String(section),
        name: `${routeName}（${displayName}）`,
        data: stationIds.flatMap((id, position) => {
          // Stops and routes are loaded apart, and may disagree.
          const stop = stations[id];
          // Not by id: a stop lies on several routes, and twice on a loop.
          return stop && fold(stop.name).includes(wanted) ? { ...stop, routeName, key: `${section}/${position}` } : [];
        }),
      }))
      .filter(({ data }) => data.length > 0),
);
