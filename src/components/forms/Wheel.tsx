import WheelPicker from '@quidone/react-native-wheel-picker';
import { useEffect, useId, useRef, useSyncExternalStore } from 'react';
import { View, type ViewInstance } from 'react-native';
import { Text } from '@/components/Text';
import { useWheelScrolling } from '@/platform/useWheelScrolling';
import { createStyle } from '@/theme/theme';
import { changeSignal } from '@/utils/changeSignal';
import { sleep } from '@/utils/sleep';

type Props = {
  label: string;
  entries: { value: number; label: string }[];
  value: number;
  width: number;
  /** The wheel has come to rest on another entry. */
  onChange: (value: number) => void;
};

const ENTRY_HEIGHT = 36;

const turning = new Set<string>();
const { tell, subscribe } = changeSignal();

function noteTurn(id: string, isTurning: boolean) {
  if (isTurning) turning.add(id);
  else turning.delete(id);
  tell();
}

/** For the question before changes are lost: a wheel that still turns may come to rest on another entry. */
export const useIsWheelTurning = () => useSyncExternalStore(subscribe, () => turning.size > 0);

/** In ms: how often a save looks, and for how long. No wheel turns longer. */
const LOOK = 50;
const LONGEST_TURN = 3000;

/** For a save: a wheel that was just let go hands over its entry only once it has come to rest. */
export async function wheelsAreAtRest() {
  for (let waited = 0; turning.size > 0 && waited < LONGEST_TURN; waited += LOOK) await sleep(LOOK);
}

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

  const id = useId();
  useEffect(() => () => noteTurn(id, false), [id]);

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
        // Not once it scrolls: it also does that by itself, to its entry, as it opens.
        onValueChanging={() => noteTurn(id, true)}
        _onScrollEnd={() => noteTurn(id, false)}
      />
    </View>
  );
};

const styles = createStyle({ entry: { flex: 1, justifyContent: 'center' }, label: { fontSize: 19 } });
