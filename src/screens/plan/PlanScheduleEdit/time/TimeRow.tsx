/*
 * Edits the start and end times, which live in the store as texts, while local state remembers
 * which of the two has its picker open. Tapping a button opens the picker and fills in missing
 * times. The step buttons and the wheels then work on the open one, through the helpers of
 * `times`. Both times may be undefined.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Wheel } from '@/components/forms/Wheel';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { PickerButton, Row } from '@/screens/plan/PlanScheduleEdit/time/parts';
import { addTime, NOON, partsOf, shownTime, timeOf, twoDigits } from '@/screens/plan/PlanScheduleEdit/time/times';
import { useField } from '@/screens/plan/PlanScheduleEdit/useField';
import { useAppDispatch } from '@/store/hooks';
import { actions } from '@/store/plan/scheduleForm/slice';
import { createStyle } from '@/theme/theme';

type End = 'start' | 'end';

/**
 * `hours` and `minutes` are what a press adds, `text` is the key of its label, and `event` is both
 * the logged value and the React key, so it has to stay unique.
 */
const STEPS = [
  { text: 'plan.addSched.time.add30min', event: '+30min', hours: 0, minutes: 30 },
  { text: 'plan.addSched.time.add1hours', event: '+1hour', hours: 1, minutes: 0 },
  { text: 'plan.addSched.time.add3hours', event: '+3hour', hours: 3, minutes: 0 },
  { text: 'plan.addSched.time.add12hours', event: '+12hour', hours: 12, minutes: 0 },
] as const;

/**
 * Counts from 0 and stops before `length`: `upTo(24)` gives 0 to 23, labelled "00" to "23".
 */
const upTo = (length: number) => Array.from({ length }, (_, value) => ({ value, label: twoDigits(value) }));
const HOURS = upTo(24);
const MINUTES = upTo(60);

/** Start and end, and the picker for the one that was tapped. Nothing keeps the end after the start. */
export const TimeRow = () => {
  const { times, timeMode, onPress, onClear, onChange, onPressStep } = useInjection();
  // The start loses its clear button while the end's picker is open, since clearing the start
  // would also wipe the end being edited. The button's own rule already hides it on the time whose
  // picker is open.
  const button = (end: End, canClear = true) => (
    <PickerButton
      name={Translator.t(`a11y.${end}Time`)}
      text={times[end] && shownTime(times[end])}
      empty={
        <Text type="Sys/Headline2(2nd)" color="GREY_600">
          --:--
        </Text>
      }
      isActive={timeMode === end}
      onPress={() => onPress(end)}
      onClear={canClear ? () => onClear(end) : undefined}
    />
  );
  return (
    <>
      <Row label="plan.addSched.addSched.hours">
        {button('start', timeMode !== 'end')}
        <Text type="Sys/Body3" color="GREY_700">
          〜
        </Text>
        {button('end')}
      </Row>
      {timeMode && (
        <>
          <RowColumn style={styles.steps}>
            {STEPS.map((step) => (
              <BorderButton
                key={step.event}
                type="info"
                text={Translator.t(step.text)}
                containerStyle={styles.step}
                textStyle={styles.stepText}
                onClick={() => onPressStep(timeMode, step)}
              />
            ))}
          </RowColumn>
          <TimeWheels key={timeMode} time={times[timeMode] ?? NOON} onChange={(time) => onChange(timeMode, time)} />
        </>
      )}
    </>
  );
};

/**
 * Holds no state: a turned wheel sends a whole time, made of its new value and the other wheel's
 * current one. At "09:30", picking hour 10 sends "10:30". The caller keys it by `timeMode`, so
 * switching between start and end mounts fresh wheels instead of reusing those of the other time.
 */
const TimeWheels = ({ time, onChange }: { time: string; onChange: (time: string) => void }) => {
  const { hour, minute } = partsOf(time);
  return (
    <RowColumn style={styles.wheels}>
      <Wheel
        label={Translator.t('a11y.hour')}
        entries={HOURS}
        value={hour}
        width={80}
        onChange={(picked) => onChange(timeOf(picked, minute))}
      />
      <Text type="Sys/Title4" color="GREY_900">
        :
      </Text>
      <Wheel
        label={Translator.t('a11y.minute')}
        entries={MINUTES}
        value={minute}
        width={80}
        onChange={(picked) => onChange(timeOf(hour, picked))}
      />
    </RowColumn>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const times = { start: useField('startTime'), end: useField('endTime') };
  const [timeMode, setTimeMode] = useState<End>();
  // Without a time this clears the field, as the store then gets undefined.
  const set = (end: End, time?: string) => dispatch(actions[end === 'start' ? 'setStartTime' : 'setEndTime'](time));

  return {
    times,
    timeMode,
    onChange: set,
    // A second tap on the same button closes the picker. A missing time is filled in on opening,
    // and an end needs a start: with both empty, tapping the end gives 12:00 and 13:00. With a
    // start of 09:30 the end becomes 10:30, and with 23:30 it becomes 00:30.
    onPress(end: End) {
      Keyboard.dismiss();
      setTimeMode(timeMode === end ? undefined : end);
      if (times[end]) return;
      if (!times.start) set('start', NOON);
      // `times` is still that of the last render, so a start set on the line above isn't in it
      // yet; the fallback repeats the same noon.
      if (end === 'end') set('end', addTime(times.start ?? NOON, 1));
    },
    /** Clearing the start clears the end too. */
    onClear(end: End) {
      Keyboard.dismiss();
      setTimeMode(undefined);
      set('end', undefined);
      if (end === 'start') set('start', undefined);
    },
    // Adds to the time whose picker is open, so repeated presses add up: 23:45 and 30 minutes give
    // 00:15, then 00:45. The press is logged even if there is no time to add to.
    onPressStep(end: End, { event, hours, minutes }: (typeof STEPS)[number]) {
      Keyboard.dismiss();
      logEvent('add_time', { type: end, value: event });
      const time = times[end];
      if (time) set(end, addTime(time, hours, minutes));
    },
  };
};

const styles = createStyle({
  steps: { gap: 8, marginTop: 4 },
  step: { flex: 1, minHeight: 32, paddingHorizontal: 0, borderRadius: 16 },
  stepText: { fontSize: 12 },
  wheels: { justifyContent: 'center', gap: 8 },
});
