import { useRef, useState, type ComponentProps } from 'react';
import { TextInput } from 'react-native';
import { isIOS } from '@/platform/device';
import { MAX_TEXT_SCALE } from '@/theme/fonts';

type Props = ComponentProps<typeof TextInput> & { value: string };

const HALF_AN_EMOJI = /[\uD800-\uDBFF]$/;

/** Letters, kana and their punctuation, bopomofo. */
const MAY_BE_CONVERTED = /[a-z'\u3001-\u312F\uFF01-\uFF5E]$/i;

/** More than this beyond the limit, or at once, isn't being converted but was pasted. */
const MOST_SURPLUS = 20;
const MOST_AT_ONCE = 10;

/** The text up to where something was typed into the former one, and what follows there. */
function atCursor(text: string, former: string) {
  let end = 0;
  while (end < former.length && former.at(-1 - end) === text.at(-1 - end)) end++;
  return [text.slice(0, text.length - end), text.slice(text.length - end)] as const;
}

/**
 * The system's text field. On an iPhone its `maxLength` also cuts kana that would fit once they are converted
 * (react-native #56463): there the field shows more until that is done or it is left, and `onChangeText` gets what fits.
 */
export const TextField = ({ value, maxLength, onChangeText, ...rest }: Props) => {
  const [typed, setTyped] = useState('');
  const lastTold = useRef<string>(undefined);
  // An iPhone tells an unchanged text again once a converted word is confirmed: a search would drop the answer to it.
  // `value` alone doesn't show that, as it may lag behind the keys.
  const tell = (text: string) => {
    if (isIOS && text === value && text === lastTold.current) return;
    lastTold.current = text;
    onChangeText?.(text);
  };
  const props = {
    maxFontSizeMultiplier: MAX_TEXT_SCALE,
    // What names an empty field is gone for VoiceOver once there is a text; other screen readers still know it.
    accessibilityLabel: isIOS && value ? rest.placeholder : undefined,
    ...rest,
  };
  // Digits and addresses need no converting.
  if (!isIOS || !maxLength || props.keyboardType)
    return <TextInput {...props} value={value} maxLength={maxLength} onChangeText={tell} />;

  // A text that was longer from the start can only shrink.
  const limit = Math.max(maxLength, value.length);
  const fitting = (text: string) => {
    if (text.length <= limit) return text;
    const [head, tail] = atCursor(text, value);
    return head.slice(0, limit - tail.length).replace(HALF_AN_EMOJI, '') + tail;
  };
  const shown = fitting(typed) === value ? typed : value;
  const mayBeConverted = (text: string) =>
    text.length <= Math.min(limit + MOST_SURPLUS, shown.length + MOST_AT_ONCE) &&
    MAY_BE_CONVERTED.test(atCursor(text, value)[0]);
  return (
    <TextInput
      {...props}
      value={shown}
      onChangeText={(text) => {
        setTyped(mayBeConverted(text) ? text : '');
        tell(fitting(text));
      }}
      onEndEditing={() => setTyped('')}
    />
  );
};
