/*
 * Groups the all-day switch, the day and the hours of the item in one section. The switch writes
 * to the store, and its value decides whether the row of hours is there at all.
 */
import { Keyboard } from 'react-native';
import { Switch } from '@/components/forms/Switch';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { Section } from '@/screens/plan/PlanScheduleEdit/form/Section';
import { DateRow } from '@/screens/plan/PlanScheduleEdit/time/DateRow';
import { Row } from '@/screens/plan/PlanScheduleEdit/time/parts';
import { TimeRow } from '@/screens/plan/PlanScheduleEdit/time/TimeRow';
import { useField } from '@/screens/plan/PlanScheduleEdit/useField';
import { useAppDispatch } from '@/store/hooks';
import { actions } from '@/store/plan/scheduleForm/slice';

/** When the item happens. */
export const TimeCard = () => {
  const dispatch = useAppDispatch();
  const isAllDay = useField('isAllDay');

  // Turning this on unmounts `TimeRow`, which forgets which picker was open, so the hours come
  // back with their wheels closed. The keyboard is put away first, in case a text field still has
  // it.
  function setAllDay(value: boolean) {
    Keyboard.dismiss();
    logEvent('change_allday', { value });
    dispatch(actions.setIsAllDay(value));
  }

  return (
    <Section title="plan.addSched.addSched.timeTitle">
      <Row label="plan.addSched.addSched.allDay">
        <Switch label={Translator.t('plan.addSched.addSched.allDay')} value={isAllDay} onChange={setAllDay} />
      </Row>
      <DateRow />
      {!isAllDay && <TimeRow />}
    </Section>
  );
};
