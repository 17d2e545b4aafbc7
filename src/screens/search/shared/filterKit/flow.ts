import type { PayloadActionCreator } from '@reduxjs/toolkit';
import type { ESearchOrderType } from '@/api/enums';
import type { ScreenName, ScreenParams } from '@/navigation/routes/table';
import type { FilterActions, OrderCondition, TempFilterCondition } from '@/store/filter/filterCondition';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/store';

type PrefixOf<Name> = Name extends `${infer Prefix}/filter-main` ? Prefix : never;

/** What the names of a flow's three routes begin with. */
export type FlowPrefix = PrefixOf<ScreenName>;
export type FlowParams<Prefix extends FlowPrefix> = ScreenParams[`${Prefix}/filter-main` & ScreenName];

/** Whether the list was loaded; "geo_error" when it needs the device's position and there is none. */
export type SaveResult = boolean | 'geo_error';

/** The order that the filter of a visited list offers. */
export interface FilterOrder {
  select: (state: RootState) => OrderCondition;
  setOrderType: PayloadActionCreator<ESearchOrderType>;
  /** Only for an order with a state of its own: Save applies it, while closing and Clear leave it alone. */
  confirm?: PayloadActionCreator;
}

/** One list as its filter screens see it. */
export interface FilteredList<Params = never> {
  /** The state that `filterCondition().extend` reduces. A Save that fails puts all of it back, lists and counts too. */
  select: (state: RootState) => TempFilterCondition & { loading: boolean };
  actions: FilterActions;
  /** Above the panels: the note of a want-to-go list, or the choice of an order. */
  overview?: 'pilvo' | FilterOrder;
  /** Loads the list under the condition that has just been applied. The kit tells the user of a failure. */
  save: (params: Params) => AppThunk<Promise<SaveResult>>;
  /** The requests that `save` doesn't wait for, as `beginRequest` knows them: if it fails they no longer count. */
  unawaited?: string[];
  /** When the filter closes without having been saved. */
  onClose?: (params: Params) => AppThunk<unknown>;
}

export interface FilterFlow<Prefix extends FlowPrefix = FlowPrefix, Params = FlowParams<Prefix>> {
  routes: Prefix;
  /** Of two lists the route's `type` chooses: "pilvo", else the visited one. */
  list: FilteredList<Params> | Record<'pilvo' | 'visited', FilteredList<Params>>;
  withoutRating?: boolean;
  /** The panels' presses go to analytics. */
  logsPresses?: boolean;
}
