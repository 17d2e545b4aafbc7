import { useRef } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { CloseCircleIcon, SearchLineIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { keepsFieldFocused, useFieldKeyboard } from '@/platform/fieldKeyboard';
import { createStyle, useTheme } from '@/theme/theme';

type Props = Pick<TextInputProps, 'maxLength' | 'enterKeyHint' | 'onSubmitEditing'> & {
  value: string;
  placeholder: string;
  /** Whether Cancel shows, where that doesn't go by the keyboard. */
  showsCancel?: boolean;
  onChangeText: (text: string) => void;
};

/** Narrows the list below it as the user types. Cancel shows only while they do. */
export const SearchField = ({ value, placeholder, showsCancel, onChangeText, ...input }: Props) => {
  const styles = useStyles();
  const { color } = useTheme();
  const refInput = useRef<TextInput>(null);
  const { hasShownKeyboard, fieldProps } = useFieldKeyboard();

  const onPressCancel = () => {
    onChangeText('');
    refInput.current?.blur();
  };

  return (
    <RowColumn style={styles.row}>
      <RowColumn style={styles.field}>
        <SearchLineIcon style={styles.icon} />
        <TextInput
          {...fieldProps}
          ref={refInput}
          value={value}
          accessibilityLabel={placeholder}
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
            onPress={() => onChangeText('')}
          >
            <CloseCircleIcon style={styles.icon} />
          </Touchable>
        )}
      </RowColumn>
      {(showsCancel ?? hasShownKeyboard) && (
        <Touchable {...keepsFieldFocused} hitSlop={10} onPress={onPressCancel}>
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
    field: { flex: 1, height: 36, gap: 8, paddingHorizontal: 12, borderRadius: 18, backgroundColor: color.GREY_100 },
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
