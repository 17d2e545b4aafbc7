import { useState } from 'react';

/** The state of a `BasicPicker` that opens on `value` and hands a choice to `onChoose`. */
export function usePicker(value: number, onChoose: (value: number) => void) {
  /** The entry under the wheel, while the picker is open. */
  const [pending, setPending] = useState<number>();

  const end = (chosen?: number) => {
    setPending(undefined);
    if (chosen !== undefined) onChoose(chosen);
  };

  return {
    open: () => setPending(value),
    picker: {
      isVisible: pending !== undefined,
      selectedValue: pending ?? value,
      // A wheel may come to rest after Done.
      onChangeValue: (next: number) => setPending((before) => (before === undefined ? before : next)),
      onClickDone: end,
      onPressCancel: () => end(),
      onChangeValueAndroid: end,
    },
  };
}
