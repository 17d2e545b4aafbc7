import WheelPicker from '@quidone/react-native-wheel-picker';
import { useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { Text } from '@/components/Text';
import { useWheelScrolling } from '@/platform/useWheelScrolling';
import { createStyle } from '@/theme/theme';

type Props = {
  label: string;
  entries: { value: number; label: string }[];
  value: number;
  width: number;
  /** The wheel has come to rest on another entry. */
  onChange: (value: number) => void;
};

const ENTRY_HEIGHT = 36;

/** The library's own text would grow out of its entry. */
const renderEntry = ({ item }: { item: { label?: string } }) => (
  <View style={styles.entry}>
    <Text framed color="GREY_900" textAlign="center" style={styles.label}>
      {item.label}
    </Text>
  </View>
);

/** Picks one of many numbers, and looks the same on every platform. */
export const Wheel = ({ label, entries, value, width, onChange }: Props) => {
  const frame = useRef<ViewInstance>(null);
  const index = entries.findIndex((entry) => entry.value === value);
  useWheelScrolling(frame, index, ENTRY_HEIGHT);

  const turn = (steps: number) => onChange(entries[index + steps]?.value ?? value);
  return (
    <View
      ref={frame}
      accessible
      tabIndex={0}
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuenow={value}
      aria-valuetext={entries[index]?.label}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => turn(nativeEvent.actionName === 'increment' ? 1 : -1)}
    >
      <WheelPicker
        enableScrollByTapOnItem
        data={entries}
        value={value}
        width={width}
        itemHeight={ENTRY_HEIGHT}
        renderItem={renderEntry}
        onValueChanged={({ item }) => onChange(item.value)}
      />
    </View>
  );
};

const styles = createStyle({ entry: { flex: 1, justifyContent: 'center' }, label: { fontSize: 19 } });
