import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { CalendarIcon, PencilIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import type { ScheduleSection } from '@/screens/plan/DateTab/sections';
import type { PlanRecord } from '@/store/plan/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = { plan: PlanRecord; section: ScheduleSection; onPressCalendar: (date: string) => void };

export const SectionHeader = ({ plan, section: { title, date, showChangeDate }, onPressCalendar }: Props) => {
  const navigation = useAppNavigation();
  const onPressChangeDate = () => {
    logEvent('plan_change_dt', { plan_id: plan.id });
    navigation.navigate('common', { screen: 'plan/change-start-date', params: { planId: plan.id } });
  };
  return (
    <View style={styles.header}>
      <Text role="heading" type="Sys/Headline2(1st)" color="GREY_900" style={styles.title}>
        {title}
      </Text>
      {!!date && (
        <Touchable label={Translator.t('a11y.showInCalendar')} hitSlop={10} onPress={() => onPressCalendar(date)}>
          <CalendarIcon style={styles.calendar} />
        </Touchable>
      )}
      {showChangeDate && plan.isMember && (
        <Touchable hitSlop={10} style={styles.change} onPress={onPressChangeDate}>
          <PencilIcon style={styles.pencil} />
          <Text type="Sys/Caption" color="GREY_700">
            {Translator.t('plan.top.updateStartDate.changeStartDate')}
          </Text>
        </Touchable>
      )}
    </View>
  );
};

const styles = createStyle({
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingTop: 4, paddingBottom: 12 },
  title: { flexShrink: 1 },
  calendar: { width: 18, height: 18, color: Color.GREY_700 },
  change: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  pencil: { width: 12, height: 12, color: Color.GREY_700 },
});
