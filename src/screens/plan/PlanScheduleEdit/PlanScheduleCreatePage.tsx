import { useRef, useState } from 'react';
import { wheelsAreAtRest } from '@/components/forms/Wheel';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useResetPrevScreen } from '@/components/navigation/useResetPrevScreen';
import { useDiscardQuestion } from '@/components/page/useDiscardQuestion';
import { Translator } from '@/i18n/Translator';
import type { PlanParams } from '@/navigation/routes/plan';
import { usePlanFormSave } from '@/screens/plan/cover/usePlanFormSave';
import { FormPage } from '@/screens/plan/FormPage';
import { LONGEST_MEMO } from '@/screens/plan/PlanScheduleEdit/form/Memo';
import { PlanScheduleEditForm } from '@/screens/plan/PlanScheduleEdit/form/PlanScheduleEditForm';
import { LONGEST_TITLE } from '@/screens/plan/PlanScheduleEdit/form/Title';
import { useScheduleEditor } from '@/screens/plan/PlanScheduleEdit/useScheduleEditor';
import { useFirstLoad } from '@/screens/plan/useFirstLoad';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { photosAreIn } from '@/store/incomingPhotos/thunks';
import { checkPlanPermission } from '@/store/plan/detail/thunks';
import { selectIsChangedEdit } from '@/store/plan/planForm/selectors';
import { createSchedule, refreshAfterSave } from '@/store/plan/scheduleForm/saving';
import { SCHEDULE_FORM } from '@/store/plan/scheduleForm/slice';
import { initForCreate } from '@/store/plan/scheduleForm/thunks';
import type { ScheduleRecord } from '@/store/plan/scheduleRecords';
import { selectPlan } from '@/store/plan/selectors';
import { AlertHelper } from '@/utils/AlertHelper';
import { dateFormat } from '@/utils/dates';
import { sleep } from '@/utils/sleep';
import { useOneAtATime } from '@/utils/useOneAtATime';

type Props = Extract<PlanParams['plan/schedule/edit'], { type: 'new' }>;

export const PlanScheduleCreatePage = (props: Props) => (
  <FormPage title="plan.addSched.addSched.createSched" {...useInjection(props)}>
    <PlanScheduleEditForm />
  </FormPage>
);

/** In ms. The stack is given time to take one screen out before the next. */
const BETWEEN_REMOVALS = 150;

function createdText(locale: string, { eventDate, eventDays }: ScheduleRecord) {
  if (eventDate) {
    return Translator.t('plan.common.createPlan.date', { date_wday: dateFormat(locale, eventDate, 'd日(E)') });
  }
  if (eventDays) return Translator.t('plan.common.createPlan.days', { day_count: eventDays });
  return Translator.t('plan.common.createPlan.undecided');
}

const useInjection = ({ planId, from, resetStackNumsWhenSubmit = 0, preventInit, ...origin }: Props) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const locale = useAppSelector(({ appParam }) => appParam.locale);
  const isTooLong = useAppSelector(
    ({ plan: { scheduleForm } }) =>
      scheduleForm.title.length > LONGEST_TITLE || scheduleForm.memo.length > LONGEST_MEMO,
  );
  const isPlanFormDue = useAppSelector((state) => from === 'cover' && selectIsChangedEdit(state));
  // The load that precedes the filling may bring dates in place of day numbers.
  const [startDays] = useState(useAppSelector((state) => selectPlan(state, planId)?.startDays));
  const [oneAtATime, busy] = useOneAtATime();
  const resetPrevScreen = useResetPrevScreen();
  const hasLeftOpeners = useRef(false);
  const [leave] = useDiscardQuestion(true, busy);
  const { initialized, tellFailure, tellSaveError } = useScheduleEditor({
    planId,
    leave,
    fill: () => preventInit || dispatch(initForCreate(planId, { ...origin, startDays })),
  });
  const { savePlanForm, step } = usePlanFormSave(planId, tellFailure);

  useFirstLoad(
    planId,
    () => dispatch(checkPlanPermission(planId)),
    (outcome) => outcome !== 'ok' && tellFailure(outcome),
  );

  /** Ends the screens that led here, the plan's settings with their form among them. False stops the save. */
  async function leaveOpeners() {
    if (hasLeftOpeners.current) return true;
    if (isPlanFormDue && !(await savePlanForm())) return false;
    hasLeftOpeners.current = true;
    for (let removed = 0; removed < resetStackNumsWhenSubmit; removed++) {
      if (removed > 0) await sleep(BETWEEN_REMOVALS);
      if (navigation.isFocused()) resetPrevScreen();
    }
    return navigation.isFocused();
  }

  async function save() {
    await wheelsAreAtRest();
    if (!(await dispatch(photosAreIn(SCHEDULE_FORM)))) return;
    if (!navigation.isFocused() || !(await leaveOpeners())) return;
    const { schedule, error } = await dispatch(createSchedule());
    if (error) return tellSaveError(error);
    dispatch(refreshAfterSave(planId, [schedule]));
    AlertHelper.show('info', createdText(locale, schedule));
    leave();
  }

  return { initialized, disabled: isTooLong, saving: busy && step !== 'asking', onPressSave: () => oneAtATime(save) };
};
