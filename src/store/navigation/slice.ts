import { createReducer } from '@reduxjs/toolkit';
import { fieldActions } from '@/store/fieldActions';
import { chainReducers } from '@/store/paginatedList';

/** What one tab tells the others. */
interface NavigationState {
  hideTabBar: boolean;
  /** Saved or visited spots changed elsewhere: the MyPilvo tab loads its lists again. */
  isChangedMypilvoSpots: boolean;
  isChangedMypilvoPlaylists: boolean;
  /** How often each of the two has been set, so that several screens can follow the changes. */
  changes: Record<'isChangedMypilvoSpots' | 'isChangedMypilvoPlaylists', number>;
  /** A dot on the friends tab. */
  showShareBadge: boolean;
}

const initialState = (): NavigationState => ({
  hideTabBar: false,
  isChangedMypilvoSpots: false,
  isChangedMypilvoPlaylists: false,
  changes: { isChangedMypilvoSpots: 0, isChangedMypilvoPlaylists: 0 },
  showShareBadge: false,
});

const fields = fieldActions(initialState, {
  setHideTabBar: ['navigation/setHideTabBar', 'hideTabBar'],
  setIsChangedMypilvoSpots: ['navigation/setIsChangedMypilvoSpots', 'isChangedMypilvoSpots'],
  setIsChangedMypilvoPlaylists: ['navigation/setIsChangedMypilvoPlaylists', 'isChangedMypilvoPlaylists'],
  setShareBadge: ['navigation/setShareBadge', 'showShareBadge'],
});

export const { actions } = fields;

const counts = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setIsChangedMypilvoSpots, ({ changes }, { payload }) => {
      if (payload) changes.isChangedMypilvoSpots += 1;
    })
    .addCase(actions.setIsChangedMypilvoPlaylists, ({ changes }, { payload }) => {
      if (payload) changes.isChangedMypilvoPlaylists += 1;
    }),
);

export const reducer = chainReducers(fields.reducer, counts);
