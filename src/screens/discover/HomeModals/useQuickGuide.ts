/*
 * Supplies the handlers of the quick guide. Each one logs its action and hides the guide; the
 * shortcuts then wait for the fade before they open their target. Some targets need the store
 * prepared first, and the search for nearby spots also waits for the user's position.
 */
import { DiscoverySearchType } from '@/api/enums';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useWalkthrough } from '@/components/walkthrough/WalkthroughProvider';
import { findUser } from '@/platform/location';
import { logModal } from '@/screens/discover/HomeModals/useAnnouncements';
import { actions as appParam } from '@/store/appParam/slice';
import { actions as appTmpParam } from '@/store/appTmpParam/slice';
import { changeSearchType } from '@/store/discovery/changeSearchType';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions as search } from '@/store/ui/search/slice';
import { sleep } from '@/utils/sleep';

/** In ms: the modal fades out before the next screen opens. */
const FADE = 300;

/**
 * From 0 to 10000, both included.
 */
const randomNumber = () => Math.floor(Math.random() * 10_001);

/** Where the quick guide's shortcuts lead. */
export function useQuickGuide(currentIndex: number) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const walkthrough = useWalkthrough();
  const isShowQuickGuide = useAppSelector(({ appTmpParam }) => appTmpParam.isShowQuickGuide);

  const close = (action: string) => {
    logModal('quickguide', action);
    dispatch(appTmpParam.setIsQuickGuide(false));
  };
  // Returns the press handler and runs nothing yet. `open` comes after the wait, so it must check
  // for itself whether it still applies.
  const shortcut = (action: string, open: () => unknown) => async () => {
    close(action);
    await sleep(FADE);
    open();
  };
  const openMyPilvo = (initialTab: 'plan' | 'visited') => {
    // A fresh `rand` makes the params differ from those of an earlier visit, save for a rare
    // repeat, even if the tab is the same.
    const params = { initialTab, rand: randomNumber() };
    navigation.navigate('app/mypilvo', { screen: 'app/mypilvo/main', params });
  };

  return {
    isShowQuickGuide,
    onCloseQuickGuide: () => close('close'),
    onPressQuickGuideNever() {
      close('never');
      dispatch(appParam.setQuickGuideEnable(false));
    },
    onPressQuickGuideNear: shortcut('near_spot', async () => {
      const position = await findUser(navigation.isFocused);
      // Finding the position can take a while; a user who has moved on meanwhile isn't pulled into
      // the search. Without a position the popular search is prepared instead.
      if (!navigation.isFocused()) return;
      dispatch(position ? search.prepareCurrentLocationSearch(position) : search.preparePopularSearch());
      const params = { reload: new Date().toISOString() };
      navigation.navigate('app/search', { screen: 'app/search/result-list', params, initial: false });
    }),
    onPresAreaAndSpot: shortcut('area_and_spot', async () => {
      // A falsy result means the search screen wasn't reached, so the condition screen isn't
      // opened either.
      if (!(await navigation.navigate('app/search', { screen: 'app/search/main' }))) return;
      await sleep(200);
      navigation.navigate('app/search', { screen: 'app/search/condition', initial: false });
    }),
    onPressQuickGuideSwipe: shortcut('swipe', () => {
      // The search type is changed before the walkthrough starts, with the card index of the
      // render in which the shortcut was pressed.
      dispatch(changeSearchType(DiscoverySearchType.CurrentRegion, currentIndex));
      walkthrough.start();
    }),
    onPressQuickGuideMatome: shortcut('matome', () =>
      navigation.navigate('app/search', { screen: 'app/search/playlists', initial: false }),
    ),
    onPressQuickGuidePlan: shortcut('plan', () => openMyPilvo('plan')),
    onPressQuickGuideReview: shortcut('visited_review', () => openMyPilvo('visited')),
  };
}
