import { Picker } from '@react-native-picker/picker';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

type Props = { entries: { id: number; name: string }[]; selectedId?: number };

const items = (entries: Props['entries']) =>
  entries.map(({ id, name }) => <Picker.Item key={id} label={name} value={id} />);

/** The wheel of iOS, which may hand a value back as a text. */
export const WheelPicker = ({ entries, selectedId, onChange }: Props & { onChange: (id: number) => void }) => (
  <Picker selectedValue={selectedId} onValueChange={(id) => onChange(Number(id))}>
    {items(entries)}
  </Picker>
);

/** Android's dialog, open from the moment that this is mounted. It ends with a choice, or without one. */
export const SystemListPicker = ({ entries, selectedId, onEnd }: Props & { onEnd: (id?: number) => void }) => {
  const picker = useRef<Picker<number>>(null);
  useEffect(() => picker.current?.focus(), []);
  return (
    <Picker
      ref={picker}
      selectedValue={selectedId}
      style={[StyleSheet.absoluteFill, { opacity: 0 }]}
      onValueChange={(id) => onEnd(id)}
      onBlur={() => onEnd()}
    >
      {items(entries)}
    </Picker>
  );
};
