import { useEffect } from 'react';
import { View } from 'react-native';
import { MonthCalendar } from '@/components/forms/MonthCalendar';
import { ArrowDownIcon } from '@/components/icons';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { FormPage } from '@/screens/plan/FormPage';
import { ShiftExample } from '@/screens/plan/PlanChangeStartDate/ShiftExample';
import { useAlertPlanAccessErrorAndBack } from '@/screens/plan/useAlertPlanAccessErrorAndBack';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/plan/changeDateForm/slice';
import { fetchPlanStartDate, updatePlanStartDate } from '@/store/plan/changeDateForm/thunks';
import { sortPlans } from '@/store/plan/mypilvo/thunks';
import { dayNumberText } from '@/store/plan/records';
import { selectPlan } from '@/store/plan/selectors';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { AlertHelper } from '@/utils/AlertHelper';
import { dateFormat } from '@/utils/dates';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** Moves the whole trip to other dates. */
export const PlanChangeStartDate = () => {
  const { selectedDate, dispStartDate, dispChangedDate, onChangeDate, ...page } = useInjection();
  return (
    <FormPage title="plan.top.updateStartDate.changeStartDate" {...page}>
      <View style={styles.change}>
        <RowColumn style={styles.line}>
          <Text type="Sys/Caption-Emphasis" color="GREY_700">
            {Translator.t('plan.top.updateStartDate.present')}
          </Text>
          <Text type="Sys/Headline2(2nd)" color="GREY_800">
            {dispStartDate}
          </Text>
        </RowColumn>
        <ArrowDownIcon style={styles.arrow} />
        <RowColumn style={[styles.line, styles.pill]}>
          <Text type="Sys/Caption-Emphasis" color="ORIENTAL_BLUE_700">
            {Translator.t('plan.top.updateStartDate.afterChange')}
          </Text>
          <Text type="Sys/Headline2(1st)" color="GREY_900">
            {dispChangedDate}
          </Text>
        </RowColumn>
      </View>
      <MonthCalendar selected={selectedDate} style={styles.calendar} onPressDay={onChangeDate} />
      <ShiftExample />
    </FormPage>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { planId } = useAppRoute<'plan/change-start-date'>().params;
  const plan = useAppSelector((state) => selectPlan(state, planId));
  const date = useAppSelector((state) => state.plan.changeDateForm.date);
  const locale = useAppSelector(({ appParam }) => appParam.locale);
  const { tellFailure } = useAlertPlanAccessErrorAndBack(planId);
  const [oneAtATime, saving] = useOneAtATime();

  useEffect(() => {
    dispatch(actions.clear());
    dispatch(fetchPlanStartDate(planId));
    return () => void dispatch(actions.clear());
  }, [dispatch, planId]);

  async function save() {
    if (!navigation.isFocused()) return;
    logEvent('change_start_date', { id: planId });
    const outcome = await dispatch(updatePlanStartDate(planId, date));
    dispatch(sortPlans());
    if (outcome !== 'ok') return tellFailure(outcome);
    AlertHelper.show('info', Translator.t('plan.top.updateStartDate.successMsg'));
    navigation.goBackIfHere();
  }

  const written = (day?: string) => (day ? dateFormat(locale, day, 'yyyy年M月d日(E)') : '');
  const startDate = plan?.dateManageType === 'date' ? plan.startDate : undefined;
  return {
    selectedDate: date,
    dispStartDate: written(startDate) || (plan?.startDays ? dayNumberText(plan.startDays) : ''),
    dispChangedDate: written(date),
    disabled: !date || date === plan?.startDate,
    saving,
    onChangeDate: (day: string) => dispatch(actions.setDate(day)),
    onPressSave: () => oneAtATime(save),
  };
};

const styles = createStyle({
  change: { alignItems: 'center', gap: 6 },
  line: { flexWrap: 'wrap', alignContent: 'center', justifyContent: 'center', columnGap: 12 },
  pill: { minHeight: 40, paddingHorizontal: 20, borderRadius: 20, backgroundColor: Color.ORIENTAL_BLUE_25 },
  arrow: { color: Color.GREY_600 },
  calendar: { marginHorizontal: 12 },
});
