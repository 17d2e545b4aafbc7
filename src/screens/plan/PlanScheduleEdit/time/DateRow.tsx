/*
 * Edits the day of the item, either as a calendar date or as a day number counted from 1. The
 * dating kind in the store selects which of three rows is drawn, and choosing a kind in the menu
 * replaces the menu with the matching row. The day and the open state of each picker live in the
 * store too, so the menu can open a picker that isn't mounted yet.
 */
import { Keyboard, View } from 'react-native';
import { MonthCalendar } from '@/components/forms/MonthCalendar';
import { Wheel } from '@/components/forms/Wheel';
import { Translator } from '@/i18n/Translator';
import { ContextMenu } from '@/platform/ContextMenu';
import { AddBox, Invitation, PickerButton, Row } from '@/screens/plan/PlanScheduleEdit/time/parts';
import { useField } from '@/screens/plan/PlanScheduleEdit/useField';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { dayNumberText } from '@/store/plan/records';
import { actions } from '@/store/plan/scheduleForm/slice';
import { clearDate } from '@/store/plan/scheduleForm/thunks';
import { createStyle } from '@/theme/theme';
import { dateFormat, today } from '@/utils/dates';

/**
 * The highest day number the wheel offers.
 */
const LAST_DAY = 99;

/** The item's day, in the plan's way of dating. A plan that has none yet lets the user choose. */
export const DateRow = () => {
  const kind = useField('dateManageType');
  if (kind === 'date') return <ByCalendar />;
  return kind === 'number_of_date' ? <ByDayNumber /> : <KindMenu />;
};

/**
 * Shown while the plan has no dating kind. Either choice sets three things: the kind, a first
 * value and the open flag of the picker. The row that takes the menu's place therefore starts with
 * a day filled in and its picker open.
 */
const KindMenu = () => {
  const dispatch = useAppDispatch();
  function byCalendar() {
    dispatch(actions.setDateManageType('date'));
    dispatch(actions.setEventDate(today()));
    dispatch(actions.setIsOpenDate(true));
  }
  function byDayNumber() {
    dispatch(actions.setDateManageType('number_of_date'));
    dispatch(actions.setEventDays(1));
    dispatch(actions.setIsOpenDays(true));
  }
  return (
    <Row label="plan.addSched.addSched.date">
      <ContextMenu
        style={styles.menu}
        entries={[
          {
            id: 'date',
            title: Translator.t('plan.addSched.addSched.selectByCal'),
            symbol: 'calendar.badge.plus',
            onPress: byCalendar,
          },
          {
            id: 'number_of_date',
            title: Translator.t('plan.addSched.addSched.selectByDay'),
            symbol: 'stopwatch',
            onPress: byDayNumber,
          },
        ]}
      >
        <AddBox />
      </ContextMenu>
    </Row>
  );
};

/**
 * The button that both kinds of row share. Without a text its name for screen readers becomes the
 * request to enter a date, the same words as the invitation it shows. Clearing goes through one
 * thunk, whichever kind is in use.
 */
const ScheduleDatePickerButton = (props: { text?: string; isActive: boolean; onPress: () => void }) => {
  const dispatch = useAppDispatch();
  return (
    <Row label="plan.addSched.addSched.date">
      <PickerButton
        {...props}
        hasArrow
        name={Translator.t(props.text ? 'plan.addSched.addSched.date' : 'plan.common.enterThedate')}
        empty={<Invitation text="plan.common.enterThedate" />}
        onClear={() => dispatch(clearDate())}
      />
    </Row>
  );
};

const ByCalendar = () => {
  const dispatch = useAppDispatch();
  const locale = useAppSelector(({ appParam }) => appParam.locale);
  const date = useField('eventDate');
  const isOpen = useField('isOpenDate');
  // Opening with no date fills in today first, so the calendar starts with a selected day. This
  // happens after a clear, for instance, when the kind is still "date" but the date is gone.
  function onToggleCalendar() {
    if (!date) dispatch(actions.setEventDate(today()));
    dispatch(actions.setIsOpenDate(!isOpen));
  }
  // Leaves the calendar open, so another day can be tapped straight away; the button above closes
  // it.
  function pick(day: string) {
    Keyboard.dismiss();
    dispatch(actions.setEventDate(day));
  }
  return (
    <>
      <ScheduleDatePickerButton
        text={date && dateFormat(locale, date, 'yyyy年M月d日(E)')}
        isActive={isOpen}
        onPress={onToggleCalendar}
      />
      {isOpen && <MonthCalendar initialDate={date} selected={date} onPressDay={pick} />}
    </>
  );
};

/**
 * The counterpart of `ByCalendar` for plans dated by day number. If the number is missing while
 * the wheel is open, the wheel stands at 1 without storing that.
 */
const ByDayNumber = () => {
  const dispatch = useAppDispatch();
  const day = useField('eventDays');
  const isOpen = useField('isOpenDays');
  // The index starts at 0 and the days at 1, so the 99 entries run from 1 to 99.
  const days = Array.from({ length: LAST_DAY }, (_, index) => ({ value: index + 1, label: dayNumberText(index + 1) }));
  // As with the calendar, an empty row gets a value before its picker opens: day 1. A stored 0
  // counts as empty too.
  function onToggleDays() {
    if (!day) dispatch(actions.setEventDays(1));
    dispatch(actions.setIsOpenDays(!isOpen));
  }
  return (
    <>
      <ScheduleDatePickerButton text={day ? dayNumberText(day) : undefined} isActive={isOpen} onPress={onToggleDays} />
      {isOpen && (
        <View style={styles.wheel}>
          <Wheel
            label={Translator.t('plan.addSched.addSched.date')}
            entries={days}
            value={day ?? 1}
            width={200}
            onChange={(picked) => dispatch(actions.setEventDays(picked))}
          />
        </View>
      )}
    </>
  );
};

const styles = createStyle({ menu: { flex: 1 }, wheel: { alignItems: 'center' } });
