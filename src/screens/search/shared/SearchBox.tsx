import { TextInput, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { CloseCircleIcon, SearchLineIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  text: string;
  placeholder: string;
  onChangeText: (text: string) => void;
  /** The return key, when there is a text. */
  onSubmit?: (text: string) => void;
  onPressClear: () => void;
  onPressCancel: () => void;
  /** It opens the keyboard unless this is false. */
  autoFocus?: boolean;
  returnKeyType?: 'done' | 'search';
  style?: StyleProp<ViewStyle>;
  fieldStyle?: StyleProp<ViewStyle>;
};

/** The bar at the top of a search page. */
export const SearchBox = ({
  text,
  placeholder,
  onChangeText,
  onSubmit,
  onPressClear,
  onPressCancel,
  autoFocus = true,
  returnKeyType = 'done',
  style,
  fieldStyle,
}: Props) => {
  const styles = useStyles();
  const { color } = useTheme();
  return (
    <RowColumn style={[styles.bar, style]}>
      <RowColumn style={[styles.field, fieldStyle]}>
        <SearchLineIcon style={styles.icon} />
        <TextInput
          autoFocus={autoFocus}
          value={text}
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          placeholderTextColor={color.GREY_600}
          returnKeyType={returnKeyType}
          style={styles.input}
          onChangeText={onChangeText}
          onSubmitEditing={() => text && onSubmit?.(text)}
        />
        {!!text && (
          <Touchable label={Translator.t('general.btn.clear')} hitSlop={10} onPress={onPressClear}>
            <CloseCircleIcon style={styles.icon} />
          </Touchable>
        )}
      </RowColumn>
      <Touchable hitSlop={10} onPress={onPressCancel}>
        <Text type="Sys/Body3" color="GREY_900">
          {Translator.t('general.btn.cancel')}
        </Text>
      </Touchable>
    </RowColumn>
  );
};

const useStyles = () => {
  const { color, fontSize } = useTheme();
  return createStyle({
    bar: { gap: 12, height: 44, paddingHorizontal: 16 },
    field: { flex: 1, gap: 6, height: 32, paddingHorizontal: 10, borderRadius: 16, backgroundColor: color.GREY_100 },
    icon: { width: 16, color: color.GREY_600 },
    input: {
      flex: 1,
      minWidth: 0,
      height: 32,
      padding: 0,
      fontSize: fontSize['Sys/Body3'].fontSize,
      color: color.GREY_900,
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
  });
};
