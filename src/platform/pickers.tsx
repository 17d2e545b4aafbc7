import { Picker } from '@react-native-picker/picker';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

export type Option = { label: string; value: number };

type Props = { options: Option[]; selected?: number };

const items = (options: Option[]) => options.map((option) => <Picker.Item key={option.value} {...option} />);

/** The wheel of iOS, which may hand a value back as a text. */
export const WheelPicker = ({ options, selected, onChange }: Props & { onChange: (value: number) => void }) => (
  <Picker selectedValue={selected} onValueChange={(value) => onChange(Number(value))}>
    {items(options)}
  </Picker>
);

/** Android's dialog, open from the moment that this is mounted. It ends with a choice, or without one. */
export const SystemListPicker = ({ options, selected, onEnd }: Props & { onEnd: (value?: number) => void }) => {
  const picker = useRef<Picker<number>>(null);
  const hasChosen = useRef(false);
  useEffect(() => picker.current?.focus(), []);
  return (
    <Picker
      ref={picker}
      selectedValue={selected}
      style={[StyleSheet.absoluteFill, { opacity: 0 }]}
      onValueChange={(value) => {
        hasChosen.current = true;
        onEnd(value);
      }}
      // It closes after a choice too, and may tell of both before the choice is drawn.
      onBlur={() => {
        if (!hasChosen.current) onEnd();
      }}
    >
      {items(options)}
    </Picker>
  );
};
