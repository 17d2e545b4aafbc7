import { createAction, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { LightSpot } from '@/store/savedSpots/records';
import { MyPilvoScreenMode } from '@/utils/constants';

export interface SelectionState {
  /** In the order in which they were ticked. The records themselves: they stay when no list shows them any more. */
  checkedItems: LightSpot[];
  screenMode: MyPilvoScreenMode;
}

export const isAmong = (items: readonly LightSpot[], item: LightSpot) => items.some(({ key }) => key === item.key);

/** The selection without the item if it is in there, else with it at the end. */
const organizeSelectedItems = (items: readonly LightSpot[], item: LightSpot) =>
  isAmong(items, item) ? items.filter(({ key }) => key !== item.key) : [...items, item];

/** The ticks of one screen, shared by its lists. `uncheck` is the name in the type of the action that empties them. */
export function selectionSlice(prefix: string, uncheck = 'unCheckItems') {
  const actions = {
    setCheckedItems: createAction<LightSpot>(`${prefix}/setCheckedItems`),
    unCheckItems: createAction(`${prefix}/${uncheck}`),
    setScreenMode: createAction<MyPilvoScreenMode>(`${prefix}/setScreenMode`),
  };
  return {
    actions,
    initialState: (): SelectionState => ({ checkedItems: [], screenMode: MyPilvoScreenMode.default }),
    addCases: <S extends SelectionState>(builder: ActionReducerMapBuilder<S>) =>
      builder
        .addCase(actions.setCheckedItems, (state, { payload }) => {
          state.checkedItems = organizeSelectedItems(state.checkedItems, payload);
        })
        .addCase(actions.unCheckItems, (state) => {
          state.checkedItems = [];
        })
        .addCase(actions.setScreenMode, (state, { payload }) => {
          state.screenMode = payload;
        }),
  };
}

export type SelectionActions = ReturnType<typeof selectionSlice>['actions'];
