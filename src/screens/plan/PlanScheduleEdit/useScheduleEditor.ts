import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { useAlertPlanAccessErrorAndBack } from '@/screens/plan/useAlertPlanAccessErrorAndBack';
import { useFirstLoad } from '@/screens/plan/useFirstLoad';
import { useAppDispatch } from '@/store/hooks';
import { fetchPlanDetail } from '@/store/plan/detail/thunks';
import type { DateManageType } from '@/store/plan/records';
import type { SaveError } from '@/store/plan/scheduleForm/saving';
import { actions } from '@/store/plan/scheduleForm/slice';
import type { RootState } from '@/store/rootReducer';
import { showErrorBanner } from '@/utils/AlertHelper';
import { dateFormat } from '@/utils/dates';

type Options = {
  planId: number;
  /** Fills the form once the plan has loaded, and says whether it could. */
  fill: () => boolean;
  /** The `leave` of the page's `useDiscardQuestion`. */
  leave: (move?: () => void) => void;
};

/** What making an item and changing one have in common: the life of the form, and a save that isn't stored. */
export function useScheduleEditor({ planId, fill, leave }: Options) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const navigation = useAppNavigation();
  const { tellFailure } = useAlertPlanAccessErrorAndBack(planId, leave);
  const [initialized, setInitialized] = useState(false);

  useFirstLoad(
    planId,
    () => dispatch(fetchPlanDetail(planId)),
    (outcome) => {
      // After a failed load the plan in the store will do.
      if (fill()) return setInitialized(true);
      if (outcome === 'refused') return tellFailure(outcome);
      showErrorBanner();
      leave();
    },
  );
  useEffect(() => () => void dispatch(actions.clearScheduleForm()), [dispatch]);

  /** Another member has changed how the plan is dated: the item's date has to be picked anew. */
  async function dropDate(dateManageType: DateManageType) {
    await dispatch(fetchPlanDetail(planId));
    if (!navigation.isFocused()) return;
    const { appParam, plan } = store.getState();
    const { eventDate, eventDays } = plan.scheduleForm;
    dispatch(actions._resetDate({ dateManageType }));
    alert(
      Translator.t('schedule.confirmHasUpdate.title'),
      dateManageType === 'date'
        ? Translator.t('schedule.confirmChangeDateManageType.toDate.description', { day_count: eventDays ?? '' })
        : Translator.t('schedule.confirmChangeDateManageType.toDays.description', {
            date: eventDate ? dateFormat(appParam.locale, eventDate, 'yyyy年M月d日(E)') : '',
          }),
    );
  }

  async function tellSaveError({ code, nextDateManageType }: SaveError) {
    // Whoever has closed the editor meanwhile only learns that nothing was stored.
    if (!navigation.isFocused()) showErrorBanner();
    else if (nextDateManageType) await dropDate(nextDateManageType);
    else tellFailure(code === 'plan_access_denied' ? 'refused' : 'failed');
  }

  return { initialized, tellFailure, tellSaveError };
}
