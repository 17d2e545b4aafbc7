import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { MonthCalendar } from '@/components/forms/MonthCalendar';
import { ArrowDownIcon, ArrowUpIcon, CalendarIcon, PlusIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { SectionTitle } from '@/screens/contribution/SpotReview/reviewSections';
import { useReviewField } from '@/screens/contribution/SpotReview/useReviewField';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/visitedReviewForm/slice';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { dateFormat, today } from '@/utils/dates';

const useInjection = () => {
  const dispatch = useAppDispatch();
  const [visitedDate, setVisitedDate] = useReviewField('visitedDate');
  const isOpenCal = useAppSelector(({ visitedReviewForm }) => visitedReviewForm.isOpenCal);
  const [startingDay, setStartingDay] = useState(visitedDate);
  const setOpen = (open: boolean) => dispatch(actions.setFormState({ isOpenCal: open }));

  const clear = () => {
    setVisitedDate(undefined);
    setOpen(false);
  };

  return {
    visitedDate,
    isOpenCal,
    startingDay,
    onPressDay: setVisitedDate,
    onFold: () => setOpen(false),
    onOpen() {
      const day = visitedDate ?? today();
      if (!visitedDate) setVisitedDate(day);
      setStartingDay(day);
      setOpen(true);
    },
    onPressClear: () =>
      alert(Translator.t('spot.addReview.confirmClearDate'), undefined, [
        { text: Translator.t('general.btn.cancel'), style: 'cancel' },
        { text: Translator.t('general.btn.clear'), style: 'destructive', onPress: clear },
      ]),
  };
};

/** The day of the visit. */
export const Calendar = () => {
  const { visitedDate, isOpenCal, startingDay, ...on } = useInjection();
  const title = Translator.t('spot.addReview.dateOfVisit');
  const color = isOpenCal ? 'NAPLES_YELLOW_700' : 'GREY_800';
  const icon = { width: 18, color: Color[color] };
  const Arrow = isOpenCal ? ArrowUpIcon : ArrowDownIcon;
  const isBlank = !visitedDate && !isOpenCal;
  return (
    <View style={styles.section}>
      <RowColumn style={styles.heading}>
        <SectionTitle>{title}</SectionTitle>
        <Touchable hitSlop={12} onPress={on.onPressClear}>
          <Text type="Sys/Caption" color="GREY_700">
            {Translator.t('general.btn.clear')}
          </Text>
        </Touchable>
      </RowColumn>
      <View style={[styles.panel, isOpenCal && styles.unfolded]}>
        <Touchable
          aria-expanded={isOpenCal}
          style={[styles.button, isOpenCal && styles.outlined]}
          onPress={isOpenCal ? on.onFold : on.onOpen}
        >
          {isBlank ? <PlusIcon style={icon} /> : <CalendarIcon style={icon} />}
          <Text type="Sys/Body3" color={color} style={styles.date}>
            {visitedDate ? dateFormat(Translator.locale, visitedDate, 'yyyy年M月d日(E)') : title}
          </Text>
          {!isBlank && <Arrow style={icon} />}
        </Touchable>
        {isOpenCal && (
          <MonthCalendar
            accent="NAPLES_YELLOW_500"
            initialDate={startingDay}
            selected={visitedDate}
            onPressDay={on.onPressDay}
          />
        )}
      </View>
    </View>
  );
};

const styles = createStyle({
  section: { gap: 8 },
  heading: { justifyContent: 'space-between' },
  panel: { borderRadius: 12, backgroundColor: Color.GREY_50 },
  unfolded: { padding: 8 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 48, paddingHorizontal: 16, borderRadius: 12 },
  outlined: { borderWidth: 1, borderColor: Color.NAPLES_YELLOW_600 },
  date: { flex: 1 },
});
