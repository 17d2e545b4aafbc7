import { fieldActions } from '@/store/fieldActions';

/** What one tab tells the others. */
interface NavigationState {
  hideTabBar: boolean;
  /** Saved or visited spots changed elsewhere: the MyPilvo tab loads its lists again. */
  isChangedMypilvoSpots: boolean;
  isChangedMypilvoPlaylists: boolean;
  /** A dot on the friends tab. */
  showShareBadge: boolean;
}

const initialState = (): NavigationState => ({
  hideTabBar: false,
  isChangedMypilvoSpots: false,
  isChangedMypilvoPlaylists: false,
  showShareBadge: false,
});

export const { actions, reducer } = fieldActions(initialState, {
  setHideTabBar: ['navigation/setHideTabBar', 'hideTabBar'],
  setIsChangedMypilvoSpots: ['navigation/setIsChangedMypilvoSpots', 'isChangedMypilvoSpots'],
  setIsChangedMypilvoPlaylists: ['navigation/setIsChangedMypilvoPlaylists', 'isChangedMypilvoPlaylists'],
  setShareBadge: ['navigation/setShareBadge', 'showShareBadge'],
});
