import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { TextField } from '@/components/forms/TextField';
import { useAutoFocus } from '@/components/forms/useAutoFocus';
import { CloseCircleIcon, SearchIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { keepsFieldFocused } from '@/platform/fieldKeyboard';
import { Color } from '@/theme/colors';

/** In ms. A default text that comes later leaves the field as it is: the user may be typing by then. */
const DEFAULT_TAKEN_FOR = 500;

type TextBoxHandle = TextInputInstance & {
  setValue: (text: string) => void;
  getInternalRef: () => TextInputInstance | null;
};

type Props = Omit<TextInputProps, 'style'> & {
  ref?: Ref<TextBoxHandle>;
  /** Without one the box fills the room that it is given. */
  height?: number;
  iconType?: 'search';
  showDeleteButton?: boolean;
  /** The field clears itself; a parent that keeps the text clears its own copy here. */
  onPressDelete?: () => void;
  customContainerStyle?: StyleProp<ViewStyle>;
  customTextContainerStyle?: StyleProp<TextStyle>;
};

export const TextBox = ({
  ref,
  height,
  iconType,
  showDeleteButton,
  onPressDelete,
  customContainerStyle,
  customTextContainerStyle,
  defaultValue,
  autoFocus,
  onChangeText,
  ...inputProps
}: Props) => {
  const input = useRef<TextInputInstance>(null);
  const defaultTaken = useRef(false);
  const [text, setText] = useState(defaultValue ?? '');

  useEffect(() => {
    const timer = setTimeout(() => (defaultTaken.current = true), DEFAULT_TAKEN_FOR);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (defaultValue !== undefined && !defaultTaken.current) setText(defaultValue);
  }, [defaultValue]);

  useImperativeHandle(ref, () =>
    Object.assign(input.current!, {
      setValue: setText,
      clear: () => setText(''),
      getInternalRef: () => input.current,
    }),
  );

  return (
    <View style={[styles.container, height ? { height } : styles.fill, customContainerStyle]}>
      {iconType === 'search' && <SearchIcon style={styles.searchIcon} />}
      <TextField
        ref={input}
        autoFocus={useAutoFocus(input, autoFocus)}
        autoCapitalize="none"
        placeholderTextColor={Color.GREY_600}
        value={text}
        style={[styles.input, inputProps.multiline && styles.lines, customTextContainerStyle]}
        onChangeText={(typed) => {
          setText(typed);
          onChangeText?.(typed);
        }}
        {...inputProps}
      />
      {showDeleteButton && (
        <Touchable
          {...keepsFieldFocused}
          label={Translator.t('general.btn.clear')}
          hitSlop={12}
          style={styles.clear}
          onPress={() => {
            onPressDelete?.();
            setText('');
          }}
        >
          <CloseCircleIcon style={styles.clearIcon} />
        </Touchable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  container: {
    flexDirection: 'row',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Color.GREY_400,
  },
  searchIcon: { width: 18, height: 18, marginLeft: 12, alignSelf: 'center', color: '#897E81' },
  input: {
    flex: 1,
    minWidth: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    paddingHorizontal: 12,
    // Android's own would cut the text of a low field.
    paddingVertical: 0,
    fontSize: 13,
    color: Color.GREY_900,
  },
  lines: { paddingVertical: 10 },
  clear: { alignSelf: 'center', marginRight: 12 },
  clearIcon: { width: 16, height: 16, color: Color.GREY_700 },
});
