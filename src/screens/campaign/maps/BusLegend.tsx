/*
 * Draws the key to the bus lines that lies over the map's lower left corner, with a button to the
 * bus guide. The line colours come from the same constants that the map draws its routes with, so
 * key and map can't drift apart.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { BLUE_LINE, RED_LINE } from '@/screens/campaign/maps/busRoutes';
import { useOpenIslandPage } from '@/screens/tie-up/shared/useOpenIslandPage';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

/**
 * A line's colour and the translation key of its text. `as const` keeps the keys literal for the
 * translator.
 */
const ROWS = [
  [BLUE_LINE, 'campaign.veloraMap.text1'],
  [RED_LINE, 'campaign.veloraMap.text2'],
] as const;

export const BusLegend = () => {
  // The hook returns the function that opens a page, so it has to be called here and not inside
  // the press handler.
  const open = useOpenIslandPage();
  const styles = useStyles();
  return (
    <View style={styles.legend}>
      {ROWS.map(([backgroundColor, key]) => (
        <RowColumn key={key} style={styles.row}>
          <View style={[styles.bar, { backgroundColor }]} />
          <Text type="Sys/Caption2" style={styles.text}>
            {Translator.t(key)}
          </Text>
        </RowColumn>
      ))}
      <Touchable hitSlop={8} style={styles.button} onPress={() => open('velora/bus-guide')}>
        <Text type="Sys/Caption2" color="GREY_800">
          {Translator.t('campaign.veloraMap.guideBtn')}
        </Text>
        <ArrowRightIcon style={styles.arrow} />
      </Touchable>
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { width } = useAppSize();
  // At a width of 390 the box is at most 390 - 108 = 282 wide. Starting at 20 it ends by 302,
  // which leaves 88 free on the right. Longer texts wrap, since they may shrink. The bottom inset
  // is added to the 30, so a device with an inset of 34 puts the box 64 above the edge.
  return createStyle({
    legend: {
      position: 'absolute',
      left: 20,
      bottom: 30 + bottom,
      // It ends before the map's round buttons.
      maxWidth: width - 108,
      gap: 8,
      padding: 10,
      borderRadius: 8,
      backgroundColor: color.GREY_50_80,
    },
    row: { gap: 8 },
    bar: { width: 14, height: 3 },
    text: { flexShrink: 1, color: '#000' },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 2,
      padding: 6,
      borderWidth: 1,
      borderRadius: 6,
      borderColor: color.GREY_400,
      backgroundColor: color.GREY_50,
    },
    arrow: { width: 12, color: color.GREY_800 },
  });
};
