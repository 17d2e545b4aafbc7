import { useState } from 'react';

import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { useResetPrevScreen } from '@/components/navigation/useResetPrevScreen';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { manualPlaceOf } from '@/screens/plan/MakeSpot/manualPlaceOf';
import { getSearchStatus, SearchStatus, type SearchStatusValue } from '@/screens/plan/shared/mapSite';
import { MapSitePane } from '@/screens/plan/shared/MapSitePane';
import { usePlaceChoice } from '@/screens/plan/usePlaceChoice';
import { useAppDispatch } from '@/store/hooks';
import type { ManualPlace } from '@/store/plan/scheduleForm/records';
import { setPlace } from '@/store/plan/scheduleForm/thunks';
import { sleep } from '@/utils/sleep';

/** The text search leaves the stack unseen before this screen slides away. */
const RESET_TIME = 700;

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'plan/schedule/edit/manual-spot'>();
  const resetPrevScreen = useResetPrevScreen();
  const { choose } = usePlaceChoice();
  const [status, setStatus] = useState<SearchStatusValue>(SearchStatus.other);
  const [candidate, setCandidate] = useState<ManualPlace>();

  return {
    status,
    disabled: !candidate,
    onAddress: (address: string) => {
      const kind = getSearchStatus(address);
      setStatus(kind);
      // Also when the address yields no place: the button must not go on standing for the previous one.
      if (kind === SearchStatus.place) setCandidate(manualPlaceOf(address));
    },
    onPressConfirm() {
      if (!candidate) return;
      choose(
        () => {
          logEvent('register_manual_spot');
          if (params.from === 'search') resetPrevScreen();
          return sleep(RESET_TIME);
        },
        () => {
          dispatch(setPlace(candidate));
          navigation.goBack();
        },
      );
    },
  };
};

export const ScheduleMakeSpotWebView = () => {
  const { status, disabled, onAddress, onPressConfirm } = useInjection();
  const submit = { text: Translator.t('addIgspot.map.submit'), disabled, onPress: onPressConfirm };
  return <MapSitePane status={status} submit={submit} onAddress={onAddress} />;
};
