import { useRef } from 'react';
import { type StyleProp, type TextInputInstance, type TextInputProps, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { TextField } from '@/components/forms/TextField';
import { useAutoFocus } from '@/components/forms/useAutoFocus';
import { CloseCircleIcon, SearchLineIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { keepsFieldFocused, useFieldKeyboard } from '@/platform/fieldKeyboard';
import { createStyle, useTheme } from '@/theme/theme';

type Props = Pick<
  TextInputProps,
  'autoFocus' | 'autoCapitalize' | 'autoCorrect' | 'maxLength' | 'enterKeyHint' | 'onSubmitEditing'
> & {
  value: string;
  placeholder: string;
  onChangeText: (text: string) => void;
  /** In place of `onChangeText('')`. */
  onPressClear?: () => void;
  /** Without it Cancel shows while the user types. */
  showsCancel?: boolean;
  /** In place of emptying and leaving the field. */
  onPressCancel?: () => void;
  style?: StyleProp<ViewStyle>;
  fieldStyle?: StyleProp<ViewStyle>;
};

/** A rounded field for a search text, with a button that clears it and Cancel beside it. */
export const SearchField = ({
  value,
  placeholder,
  onChangeText,
  onPressClear,
  showsCancel,
  onPressCancel,
  style,
  fieldStyle,
  autoFocus,
  ...input
}: Props) => {
  const styles = useStyles();
  const { color } = useTheme();
  const refInput = useRef<TextInputInstance>(null);
  const { hasShownKeyboard, fieldProps } = useFieldKeyboard();

  const clear = () => onChangeText('');
  const cancel = () => {
    clear();
    refInput.current?.blur();
  };

  return (
    <RowColumn style={[styles.row, style]}>
      <RowColumn style={[styles.field, fieldStyle]}>
        <SearchLineIcon style={styles.icon} />
        <TextField
          {...fieldProps}
          ref={refInput}
          autoFocus={useAutoFocus(refInput, autoFocus)}
          value={value}
          placeholder={placeholder}
          placeholderTextColor={color.GREY_600}
          autoCapitalize="none"
          autoCorrect={false}
          enterKeyHint="search"
          style={styles.input}
          onChangeText={onChangeText}
          {...input}
        />
        {!!value && (
          <Touchable
            {...keepsFieldFocused}
            label={Translator.t('general.btn.clear')}
            hitSlop={10}
            onPress={onPressClear ?? clear}
          >
            <CloseCircleIcon style={styles.icon} />
          </Touchable>
        )}
      </RowColumn>
      {(showsCancel ?? hasShownKeyboard) && (
        <Touchable {...keepsFieldFocused} hitSlop={10} onPress={onPressCancel ?? cancel}>
          <Text type="Sys/Body3" color="GREY_800">
            {Translator.t('general.btn.cancel')}
          </Text>
        </Touchable>
      )}
    </RowColumn>
  );
};

const useStyles = () => {
  const { color, fontSize } = useTheme();
  return createStyle({
    row: { height: 44, gap: 12, paddingHorizontal: 16 },
    field: { flex: 1, minHeight: 36, gap: 8, paddingHorizontal: 12, borderRadius: 18, backgroundColor: color.GREY_100 },
    icon: { width: 16, color: color.GREY_600 },
    input: {
      flex: 1,
      alignSelf: 'stretch',
      minWidth: 0,
      padding: 0,
      outlineStyle: 'solid',
      outlineWidth: 0,
      fontSize: fontSize['Sys/Body3'].fontSize,
      color: color.GREY_900,
    },
  });
};
