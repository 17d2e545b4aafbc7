/*
 * Draws one row of campaign controls: three time pills on the left and a map button on the right.
 * It keeps no state of its own. The chosen time comes in as `businessTime`, and presses go back
 * through the two callbacks, so a pill changes its look only once the parent passes a new value.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { HalfMoonIcon, MapLineIcon, SunIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import type { CouponBusinessTime } from '@/store/couponCampaign/slice';
import { Color } from '@/theme/colors';

type Props = {
  /**
   * While this is undefined no pill matches, so none is highlighted.
   */
  businessTime?: CouponBusinessTime;
  onPressTime: (time: CouponBusinessTime) => void;
  onPressMap: () => void;
};

/**
 * Array order is screen order. `as const` keeps each `time` a literal, so it can be passed to
 * `onPressTime`. The 'allday' entry has no icon, which is why the render guards `Icon`.
 */
const TIMES = [
  { time: 'day', label: '昼', Icon: SunIcon },
  { time: 'night', label: '夜', Icon: HalfMoonIcon },
  { time: 'allday', label: '全日', Icon: undefined },
] as const;

export const CampaignControlButton = ({ businessTime, onPressTime, onPressMap }: Props) => (
  <RowColumn pointerEvents="box-none" style={styles.bar}>
    {TIMES.map(({ time, label, Icon }) => {
      // Pressing the pill that is already on still calls `onPressTime` with the same value; what
      // that means is up to the parent.
      const on = time === businessTime;
      return (
        <Touchable key={time} selected={on} style={[styles.pill, on && styles.on]} onPress={() => onPressTime(time)}>
          {Icon && <Icon style={{ width: 16, color: on ? Color.GREY_50 : Color.GREY_700 }} />}
          <Text framed type="Sys/Body3" color={on ? 'GREY_50' : 'GREY_800'} style={on && styles.bold}>
            {label}
          </Text>
        </Touchable>
      );
    })}
    <Touchable label="地図で見る" hitSlop={10} style={styles.map} onPress={onPressMap}>
      <MapLineIcon style={{ width: 24, color: Color.ORIENTAL_BLUE_300 }} />
    </Touchable>
  </RowColumn>
);

/**
 * `on` must follow `pill` in the style array, since its zero border width overrides the pill's.
 * The pill's size is fixed, so it stays put when selected. The auto margin on `map` takes up the
 * free space and pushes that button to the right edge.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, gap: 8, paddingHorizontal: 16, backgroundColor: Color.GREY_50 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    width: 57,
    height: 32,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Color.GREY_400,
  },
  on: { borderWidth: 0, backgroundColor: Color.CORAL_400 },
  bold: { fontWeight: 'bold' },
  map: { marginLeft: 'auto' },
});
