/*
 * Runs the edit page of an existing item: it fills the form, saves or deletes, and settles
 * conflicts with other members' changes. A save waits for wheels and photos, then sends the form;
 * the answer leads to closing the page, to a dialog about the conflict, or to an error message.
 * Saving and deleting share one guard, so they can't overlap. Every successful way out passes
 * through `finish`, which marks the editor as settled before leaving.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsWheelTurning, wheelsAreAtRest } from '@/components/forms/Wheel';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useDiscardQuestion } from '@/components/page/useDiscardQuestion';
import { Translator } from '@/i18n/Translator';
import type { PlanParams } from '@/navigation/routes/plan';
import { logEvent } from '@/platform/analytics';
import { askAboutConflict } from '@/screens/plan/askAboutConflict';
import { useScheduleEditor } from '@/screens/plan/PlanScheduleEdit/useScheduleEditor';
import { useDeleteSchedule } from '@/screens/plan/useDeleteSchedule';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { photosAreIn } from '@/store/incomingPhotos/thunks';
import { dropSchedule } from '@/store/plan/detail/thunks';
import { fetchSchedule } from '@/store/plan/scheduleDetail/thunks';
import { createSchedule, refreshAfterSave, updateSchedule } from '@/store/plan/scheduleForm/saving';
import { selectHasChanged } from '@/store/plan/scheduleForm/selectors';
import { SCHEDULE_FORM } from '@/store/plan/scheduleForm/slice';
import { initScheduleForUpdate, startEditting } from '@/store/plan/scheduleForm/thunks';
import type { ScheduleRecord } from '@/store/plan/scheduleRecords';
import { selectSchedule } from '@/store/plan/selectors';
import { AlertHelper, showErrorBanner } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

export type UpdateParams = Extract<PlanParams['plan/schedule/edit'], { type: 'edit' }>;

/** Saves or deletes an item that other members may have changed or deleted while it was open. */
export function useScheduleUpdate({ planId, schedId, goBackIfDelete }: UpdateParams) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  // The item as the store holds it outside the form. It may be missing, which `onSaved` allows
  // for.
  const stored = useAppSelector((state) => selectSchedule(state, schedId));
  const [oneAtATime, saving] = useOneAtATime();
  const hasChanged = useAppSelector(selectHasChanged);
  const isChanging = useIsWheelTurning();
  // A wheel still turning hasn't delivered its value to the form, so it counts as a change of its
  // own when the user tries to leave.
  const [leave] = useDiscardQuestion(hasChanged || isChanging, saving);
  const fill = () => dispatch(initScheduleForUpdate(planId, schedId));
  const { initialized, tellSaveError } = useScheduleEditor({ planId, leave, fill });
  const ids = { plan_id: planId, sched_id: schedId };

  // An editor that is simply closed leaves the page below with the server's latest version.
  const isSettled = useRef(false);
  // An effect event, so the cleanup reads the current ids without making the effect run again.
  // Once settled, nothing is fetched here, as the outcome has already been dealt with.
  const onClose = useEffectEvent(() => void (isSettled.current || dispatch(fetchSchedule(planId, schedId))));
  useEffect(() => {
    dispatch(startEditting(planId, schedId));
    return () => onClose();
  }, [dispatch, planId, schedId]);

  // The mark has to come before `leave`: leaving unmounts the editor, and `onClose` would
  // otherwise fetch the item again, even one just deleted. `move` replaces the usual way out, and
  // is dropped when another page has come on top, since it would navigate away from that page.
  function finish(move?: () => void) {
    isSettled.current = true;
    leave(navigation.isFocused() ? move : undefined);
  }

  /** Returns to the plan, skipping the page of the item, which has been deleted. */
  const openPlan = () =>
    navigation.navigate('app/mypilvo', { screen: 'plan/main', params: { planId }, initial: false });

  // Serves both an update and an item added anew. The old and the new record are passed together,
  // so an item moved from day 2 to day 3 has both days to refresh; without a stored one, the new
  // record has to do.
  function onSaved(schedule: ScheduleRecord, move?: () => void) {
    // The item may have moved from one day's tab to another's.
    dispatch(refreshAfterSave(planId, stored ? [stored, schedule] : [schedule]));
    AlertHelper.show('info', Translator.t('plan.editSched.updatedSched'));
    finish(move);
  }

  // The order matters: a wheel at rest has handed over its value and the photos have arrived
  // before the form is sent. Both waits take time, so the focus is checked afterwards, and nothing
  // is saved if the user has gone elsewhere. `force` is false for the save button and true once
  // the user has chosen to keep their version over a newer one. A conflict found when the page has
  // lost focus gets no dialog and goes to `tellSaveError`.
  async function save(force: boolean) {
    await wheelsAreAtRest();
    if (!(await dispatch(photosAreIn(SCHEDULE_FORM))) || !navigation.isFocused()) return;
    const { schedule, error } = await dispatch(updateSchedule(force));
    if (schedule) onSaved(schedule);
    // The dialogs aren't awaited: the guard ends here, and their buttons take it again.
    else if (error.code === 'has_update' && navigation.isFocused()) void askAboutUpdate();
    else if (error.code === 'removed_schedule' && navigation.isFocused()) void askAboutRemoval();
    else await tellSaveError(error);
  }

  // Any answer other than these two leaves the form open with its edits. Each branch takes the
  // guard anew, because the save that led here has already released it.
  async function askAboutUpdate() {
    const choice = await askAboutConflict('scheduleUpdated');
    if (choice === 'keep') await oneAtATime(() => save(true));
    if (choice === 'discard') await oneAtATime(takeTheirVersion);
  }

  // Closes the editor even if the fetch fails, after a banner. `finish` then keeps `onClose` from
  // fetching a second time.
  async function takeTheirVersion() {
    if ((await dispatch(fetchSchedule(planId, schedId))) === 'failed') showErrorBanner();
    finish();
  }

  // Keeping means adding the form's content as a new item, since the old one is gone, and is
  // therefore logged as "add". Discarding takes the item out of the store and goes to the plan.
  // Any other answer is logged and the editor stays.
  async function askAboutRemoval() {
    const choice = await askAboutConflict('scheduleDeleted');
    logEvent('alert_delete', { ...ids, item: choice === 'keep' ? 'add' : choice });
    if (choice === 'keep') await oneAtATime(addAsNew);
    if (choice !== 'discard') return;
    dispatch(dropSchedule(planId, schedId));
    finish(openPlan);
  }

  // The focus is checked again because the dialog may have been answered late. Success leads to
  // the plan and not to the page below, which belongs to the deleted item.
  async function addAsNew() {
    if (!navigation.isFocused()) return;
    const { schedule, error } = await dispatch(createSchedule());
    if (schedule) return onSaved(schedule, openPlan);
    const next = error.nextDateManageType;
    // Set when the plan is now dated in another way. That is logged here, and `tellSaveError` then
    // has the date picked anew in the form, which stays open.
    if (next)
      logEvent('change_plan_dtype', { plan_id: planId, item: 'ok', to_type: next === 'date' ? 'date' : 'days' });
    await tellSaveError(error);
  }

  // Goes back twice: first out of the editor, then, if the opener passed `goBackIfDelete`, out of
  // the page that showed the deleted item.
  function closeWithItemPage() {
    navigation.goBack();
    goBackIfDelete?.();
  }
  const onDeleted = () => finish(closeWithItemPage);
  const { askToDelete } = useDeleteSchedule({ planId, schedId, oneAtATime, onDeleted });

  // The guard is taken here and not inside `save`, as the forced save after a dialog takes it for
  // itself.
  return { initialized, saving, onPressSave: () => oneAtATime(() => save(false)), onPressDelete: askToDelete };
}
