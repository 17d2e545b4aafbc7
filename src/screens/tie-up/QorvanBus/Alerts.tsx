/*
 * Shows the operator's alerts from the store, each as a header with bulleted lines, cut short
 * until the reader asks for more. It fetches nothing itself; the page around it does that.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { useAppSelector } from '@/store/hooks';

/**
 * The limit holds for each alert by itself: with 1 and 5 lines, a closed list shows 1 and 2.
 */
const LINES_WHILE_CLOSED = 2;

/** What the operator has to tell, the same at every stop. One toggle serves all alerts. */
export const Alerts = () => {
  const alerts = useAppSelector((state) => state.qorvanBusStations.descriptions);
  const [isOpenLines, setOpenLines] = useState(false);
  // True when some alert has more lines than a closed one shows, so 1 and 2 lines give no toggle,
  // while 1 and 5 do. It counts the stored lines, not the visible ones, so the toggle remains once
  // opened and can close them again.
  const hasAnyLines = alerts.some(({ lines }) => lines.length > LINES_WHILE_CLOSED);
  return (
    <View style={styles.alerts}>
      {alerts.map(({ header, lines }, place) => (
        <View key={place} style={styles.alert}>
          <Text type="Sys/Caption-Emphasis" color="GREY_900">
            {header}
          </Text>
          {lines.slice(0, isOpenLines ? undefined : LINES_WHILE_CLOSED).map((line, number) => (
            <View key={number} style={styles.line}>
              <Text type="Sys/Caption" color="GREY_700">
                ・
              </Text>
              <Text type="Sys/Caption" color="GREY_700" style={styles.text}>
                {line.trim()}
              </Text>
            </View>
          ))}
        </View>
      ))}
      {hasAnyLines && (
        <Touchable
          hitSlop={12}
          aria-expanded={isOpenLines}
          style={styles.toggle}
          onPress={() => setOpenLines(!isOpenLines)}
        >
          <Text type="Sys/Caption" color="ORIENTAL_BLUE_700">
            {isOpenLines ? '表示を閉じる' : 'さらに表示'}
          </Text>
        </Touchable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  alerts: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  alert: { gap: 4 },
  line: { flexDirection: 'row' },
  text: { flex: 1 },
  toggle: { alignSelf: 'flex-end' },
});
