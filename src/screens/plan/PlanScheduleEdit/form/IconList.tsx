import { useState } from 'react';
import { ScrollView, View, type NativeScrollEvent } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ScheduleIcon } from '@/components/ScheduleIcon';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { MARGIN, Section } from '@/screens/plan/PlanScheduleEdit/form/Section';
import { useField } from '@/screens/plan/PlanScheduleEdit/useField';
import type { ScheduleIconType } from '@/store/enums';
import { useAppDispatch } from '@/store/hooks';
import { actions } from '@/store/plan/scheduleForm/slice';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

// prettier-ignore
const ICONS: ScheduleIconType[] = [
  'unselected', 'eat', 'cafe', 'leisure', 'shopping', 'experience', 'nature', 'famous_place', 'historic_site', 'stay',
  'flight', 'walking', 'train', 'car', 'bus', 'ship',
];

const isPastMiddle = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.x > 0 && (contentOffset.x + layoutMeasurement.width) / contentSize.width >= 0.5;

export const IconList = () => {
  const dispatch = useAppDispatch();
  const chosen = useField('iconType');
  const [showsRightHalf, setShowsRightHalf] = useState(false);
  return (
    <Section title="plan.addSched.addSched.icon">
      <ScrollView
        horizontal
        role="radiogroup"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={50}
        style={styles.strip}
        contentContainerStyle={styles.icons}
        onScroll={({ nativeEvent }) => setShowsRightHalf(isPastMiddle(nativeEvent))}
      >
        {ICONS.map((type) => (
          <ScheduleIconButton
            key={type}
            type={type}
            selected={type === chosen}
            onPress={() => dispatch(actions.setIconType(type))}
          />
        ))}
      </ScrollView>
      <View style={styles.dots}>
        <View style={[styles.dot, !showsRightHalf && styles.activeDot]} />
        <View style={[styles.dot, showsRightHalf && styles.activeDot]} />
      </View>
    </Section>
  );
};

type ButtonProps = { type: ScheduleIconType; selected: boolean; onPress: () => void };

const ScheduleIconButton = ({ type, selected, onPress }: ButtonProps) => (
  <Touchable role="radio" selected={selected} style={styles.button} onPress={onPress}>
    <View style={[styles.ring, selected && styles.chosen]}>
      <View style={styles.tile}>
        <ScheduleIcon type={type} />
      </View>
    </View>
    <Text type="Sys/Caption2" color="GREY_800">
      {Translator.t(`plan.scheduleType.${type === 'walking' ? 'walk' : type}`)}
    </Text>
  </Touchable>
);

const styles = createStyle({
  strip: { marginHorizontal: -MARGIN },
  icons: { gap: 16, paddingHorizontal: MARGIN },
  button: { alignItems: 'center', gap: 4 },
  ring: { borderRadius: 18, borderWidth: 2, borderColor: 'transparent' },
  chosen: { borderColor: Color.CORAL_400 },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: Color.GREY_100,
  },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: Color.CORAL_200 },
  activeDot: { width: 10, backgroundColor: Color.CORAL_400 },
});
