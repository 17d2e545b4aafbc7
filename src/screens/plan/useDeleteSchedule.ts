import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch } from '@/store/hooks';
import { dropSchedule } from '@/store/plan/detail/thunks';
import { sortPlans } from '@/store/plan/mypilvo/thunks';
import { deleteSchedule } from '@/store/plan/scheduleDetail/thunks';
import { AlertHelper } from '@/utils/AlertHelper';

type Options = {
  planId: number;
  schedId: number;
  /** The screen's own, so that nothing else is sent meanwhile. */
  oneAtATime: (run: () => Promise<void>) => unknown;
  onDeleted: () => void;
};

/** Gives a function that asks the user whether the item is to be deleted and sees to it, and one that doesn't ask. */
export function useDeleteSchedule({ planId, schedId, oneAtATime, onDeleted }: Options) {
  const dispatch = useAppDispatch();
  const showActionSheet = useActionSheet();
  const log = (name: 'click' | 'execute') => logEvent('delete_schedule', { name, plan_id: planId, sched_id: schedId });

  async function remove() {
    if ((await dispatch(deleteSchedule(planId, schedId))) !== 'ok') {
      return AlertHelper.show('error', Translator.t('plan.common.editPlan.deleteFailed'));
    }
    dispatch(dropSchedule(planId, schedId));
    dispatch(sortPlans());
    AlertHelper.show('info', Translator.t('plan.top.schedulePage.deletedSchedule'));
    onDeleted();
  }

  function askToDelete() {
    log('click');
    const text = Translator.t('plan.top.schedulePage.deleteSchedule');
    const onPress = () =>
      oneAtATime(() => {
        log('execute');
        return remove();
      });
    showActionSheet([{ text, destructive: true, onPress }], {
      title: Translator.t('plan.top.schedulePage.confirmDelete'),
    });
  }

  return { askToDelete, remove };
}
