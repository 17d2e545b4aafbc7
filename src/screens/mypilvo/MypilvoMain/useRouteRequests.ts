import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import type { TabName } from '@/screens/mypilvo/parts/tabs';
import { useAppDispatch } from '@/store/hooks';
import { duplicatePlanByExtId, sortPlans } from '@/store/plan/mypilvo/thunks';
import type { AppThunk } from '@/store/store';
import { AlertHelper, showErrorBanner } from '@/utils/AlertHelper';

/**
 * Does what links and other screens ask for by the route's parameters. Gives the tab to start on, and whether a plan is
 * being copied.
 */
export function useRouteRequests(showTab: (name: TabName) => void) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { params } = useAppRoute<'app/mypilvo/main'>();
  const { copyPlanExtId, rand } = params ?? {};
  const [initialTab] = useState<TabName>(params?.initialTab ?? 'pilvo');

  const [copying, setCopying] = useState(0);
  useEffect(() => {
    if (!copyPlanExtId) return;
    setCopying((count) => count + 1);
    void dispatch(copyPlan(copyPlanExtId)).then(() => setCopying((count) => count - 1));
  }, [dispatch, copyPlanExtId, rand]);

  // A phone's pager doesn't turn while its screen is out of sight.
  const answered = useRef(params);
  const show = useEffectEvent(showTab);
  useEffect(() => {
    if (!isFocused || answered.current === params) return;
    answered.current = params;
    if (params?.initialTab) show(params.initialTab);
  }, [isFocused, params]);

  return { initialTab, isCopying: copying > 0 };
}

const copyPlan =
  (extId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    logEvent('download_plan', { ext_id: extId });
    if ((await dispatch(duplicatePlanByExtId(extId))) !== 'ok') {
      return showErrorBanner();
    }
    AlertHelper.show('info', Translator.t('mypilvo.top.savedPlan'));
    dispatch(sortPlans());
  };
