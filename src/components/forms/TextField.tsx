import { useState, type ComponentProps } from 'react';
import { TextInput } from 'react-native';
import { isIOS } from '@/platform/device';

type Props = ComponentProps<typeof TextInput> & { value: string };

const HALF_AN_EMOJI = /[\uD800-\uDBFF]$/;

/**
 * The system's text field. On an iPhone its `maxLength` also cuts kana that would fit once they are converted
 * (react-native #56463): there the field shows all that is typed until it is left, and `onChangeText` gets what fits.
 */
export const TextField = ({ value, maxLength, onChangeText, ...props }: Props) => {
  const [typed, setTyped] = useState('');
  // Digits need no converting.
  if (!isIOS || !maxLength || props.keyboardType)
    return <TextInput {...props} value={value} maxLength={maxLength} onChangeText={onChangeText} />;

  // A text that was longer from the start can only shrink.
  const fitting = (text: string) => text.slice(0, Math.max(maxLength, value.length)).replace(HALF_AN_EMOJI, '');
  return (
    <TextInput
      {...props}
      value={fitting(typed) === value ? typed : value}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText?.(fitting(text));
      }}
      onEndEditing={() => setTyped('')}
    />
  );
};
