import { View } from 'react-native';
import { ScheduleIcon } from '@/components/ScheduleIcon';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { INDENT } from '@/screens/plan/PlanSchedule/IconRow';
import { useAppSelector } from '@/store/hooks';
import { dayNumberText } from '@/store/plan/records';
import type { ScheduleRecord } from '@/store/plan/scheduleRecords';
import { selectPlan } from '@/store/plan/selectors';
import { createStyle } from '@/theme/theme';
import { dateFormat } from '@/utils/dates';

type Props = { planId: number; schedule: ScheduleRecord };

export const TitleWithPeriod = ({ planId, schedule }: Props) => {
  const { title, iconType } = schedule;
  const period = usePeriod({ planId, schedule });
  return (
    <View style={styles.section}>
      <ScheduleIcon type={iconType} style={styles.icon} />
      <Text
        role="heading"
        type="Sys/Title3"
        color={title ? 'GREY_900' : 'GREY_500'}
        numberOfLines={title ? undefined : 1}
      >
        {title || Translator.t('general.text.untitled')}
      </Text>
      <Text type="Sys/Body3" color="GREY_700">
        {period || ' '}
      </Text>
    </View>
  );
};

/** The plan's way of dating decides which of the item's two fields counts. */
const usePeriod = ({ planId, schedule: { eventDate, eventDays, isAllDay, startTime, endTime } }: Props) => {
  const dating = useAppSelector((state) => selectPlan(state, planId)?.dateManageType);
  const locale = useAppSelector(({ appParam }) => appParam.locale);
  const date = dating === 'date' && eventDate && dateFormat(locale, eventDate, 'yyyy年M月d日(E)');
  const day = dating === 'number_of_date' && eventDays && dayNumberText(eventDays);
  const hours = startTime && endTime ? `${startTime} - ${endTime}` : startTime;
  return [date, day, isAllDay ? Translator.t('plan.addSched.addSched.allDay') : hours].filter(Boolean).join(' ');
};

const styles = createStyle({
  section: { gap: 4, paddingLeft: INDENT, paddingRight: 16 },
  icon: { position: 'absolute', top: 3, left: 16 },
});
