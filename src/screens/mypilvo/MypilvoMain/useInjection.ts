/*
 * Gathers the state and handlers for the top screen and returns them grouped by the component that
 * takes them. It decides when the tabs may load, fetches the folders, ends a selection on the back
 * key, and keeps the add menu and the folder modal. Changes made elsewhere reach the lists as
 * counters, whose new value stands for a reload. The prompt for an app rating runs beside all this
 * and returns nothing.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppReviewHelper } from '@/components/appReview/AppReviewHelper';
import { useClickLog } from '@/components/navigation/useClickLog';
import { useTabWake } from '@/components/navigation/useTabWake';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { isIOS } from '@/platform/device';
import { useBackPress } from '@/platform/useBackKey';
import type { TabName } from '@/screens/mypilvo/parts/tabs';
import { useChangeCount, useCountInFront } from '@/screens/mypilvo/parts/useChangeCount';
import { useSelectionMode } from '@/screens/mypilvo/shared/useSelectionMode';
import { selectCanShowAppReview } from '@/store/appParam/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { endSelection } from '@/store/savedSpots/thunks';
import type { ListName } from '@/store/ui/mypilvo/ownLists';
import { topScope } from '@/store/ui/mypilvo/selectors';
import { actions } from '@/store/ui/mypilvo/slice';
import { createFolder, fetchFolders } from '@/store/ui/mypilvo/thunks';
import { AlertHelper } from '@/utils/AlertHelper';

export function useInjection() {
  const dispatch = useAppDispatch();
  const { name: screen } = useRoute();
  const logClick = useClickLog();
  const isFocused = useIsFocused();
  const { wasSeen, isAwake } = useTabWake(IDLE_AFTER);
  // One value holds both whether the menu is open and on which tab: undefined means closed. The
  // tab also decides the entries, as 'pilvo' leaves out the review guide and 'visited' keeps it.
  const [fanOpenedOn, setFanOpenedOn] = useState<ListName>();

  const folderPins = useAppSelector(({ ui }) => ui.mypilvoFolder.basic.pins);
  const isEditing = useSelectionMode(topScope.selection);
  // Both conditions count: the screen may stay mounted behind another one, and a back press there
  // must not end the selection here.
  useBackPress(isEditing && isFocused, () => dispatch(endSelection(topScope.selection)));
  useAppReviewPrompt();

  // At each focus, and at an iPhone's start, out of sight: the strip then pushes no cards down at the first visit.
  const wantsFolders = isFocused || !wasSeen;
  // `isFocused` is needed beside `wantsFolders`. Before the first visit `wantsFolders` is already
  // true through `!wasSeen`, and it stays true when focus comes; `isFocused` alone changes then
  // and starts the second fetch.
  useEffect(() => {
    if (wantsFolders) void dispatch(fetchFolders());
  }, [dispatch, wantsFolders, isFocused]);

  // The modal stays open until the thunk has answered. The message and the event need a truthy
  // answer, but a falsy one still closes the modal and fetches the folders anew.
  async function onCreateFolder(folderName: string, close: () => void) {
    if (await dispatch(createFolder(folderName))) {
      AlertHelper.show('info', Translator.t('mypilvo.tabsFolder.createdFolder'));
      logEvent('created_folder', { folderName, screen });
    }
    close();
    void dispatch(fetchFolders());
  }

  function onPressCloseFanModal() {
    logClick('close_fan');
    setFanOpenedOn(undefined);
  }

  // Hooks are called inside this object, so it must be reached on each render, with no early
  // return above it. `reloadOn` adds two counters to give the list one number to watch: 2 + 1 = 3
  // turns into 4 when either goes up by one.
  return {
    switches: { ready: wasSeen, enabled: isAwake },
    playlistChanges: useChangeCount('isChangedMypilvoPlaylists'),
    logTabChange: (tab: TabName) => logEvent('tab_change', { tab, screen }),
    spotsTab: {
      reloadOn: useChangeCount('isChangedMypilvoSpots') + useCountInFront(folderPins),
      isVisibleFanModal: !!fanOpenedOn,
      onPressOpenFanModal(tab: ListName) {
        logClick('open_fan', { tab });
        setFanOpenedOn(tab);
      },
    },
    fanModal: {
      visible: !!fanOpenedOn,
      guideDisabled: fanOpenedOn === 'pilvo',
      onClose: onPressCloseFanModal,
    },
    folderModal: {
      visible: useAppSelector(({ ui }) => ui.mypilvo.basic.showFolderModal),
      onClose: () => void dispatch(actions.setShowFolderModal(false)),
      onSubmit: onCreateFolder,
    },
  };
}

/** In ms after the start, by when an iPhone has time to draw a tab that nobody has opened yet. */
const IDLE_AFTER = isIOS ? 10_000 : 0;

/** Who has saved this many spots is asked to rate the app. */
const ENOUGH_FOR_REVIEW = 5;

function useAppReviewPrompt() {
  // As it is when the screen opens: by the clock it would turn true in the middle of something else.
  const [mayAsk] = useState(useAppSelector(selectCanShowAppReview));
  // The store's two lists are added up as they stand, so 3 spots in one and 2 in the other make 5
  // and are enough, while 4 are not. A spot held in both would count twice.
  const isDue = useAppSelector(({ appParam, spots, ui: { mypilvo } }) => {
    const savedCount = mypilvo.pilvo.recordIds.length + mypilvo.visited.recordIds.length;
    return mayAsk && !appParam.appReviewed && !spots.appReviewedWithinSession && savedCount >= ENOUGH_FOR_REVIEW;
  });
  // Runs when `isDue` changes, not on each new spot: going from 5 to 6 leaves it true and asks
  // nothing more.
  useEffect(() => {
    if (!isDue) return;
    logEvent('app_review', { from: 'mypilvo' });
    AppReviewHelper.showNative();
  }, [isDue]);
}
