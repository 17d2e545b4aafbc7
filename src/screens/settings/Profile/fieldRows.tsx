/*
 * Provides the rows of the profile form, each with a title on the left and its value on the right:
 * typed text, a fixed value, a choice from a picker, and the region, which is a picker row with
 * its own options and labels. The value always comes from the parent and changes go back through a
 * callback. Only the picker keeps something for itself, namely the selection while it is open.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { BasicPicker, type Option } from '@/components/forms/BasicPicker';
import { TextBox } from '@/components/forms/TextBox';
import { usePicker } from '@/components/forms/usePicker';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { regionOptions } from '@/screens/search/shared/RegionPicker';
import { ErrorLine } from '@/screens/settings/parts/ErrorLine';
import { rowStyles } from '@/screens/settings/parts/SettingItem';
import { useAppSelector } from '@/store/hooks';
import { selectRegions } from '@/store/masters/selectors';
import { getRegionName, RegionTypes } from '@/utils/regions';

const Title = ({ children }: { children: string }) => (
  <Text type="Sys/Body3" color="GREY_900" style={styles.title}>
    {children}
  </Text>
);

/**
 * Apart from `title` and `error`, these props go to the text box unchanged, so a prop added here
 * reaches it without further code.
 */
type TextProps = {
  title: string;
  value: string;
  placeholder: string;
  maxLength: number;
  error?: string;
  onChangeText: (text: string) => void;
};

/**
 * The visible title isn't linked to the box, so it is repeated as the accessibility label; the
 * tests find the nickname's box by it as well.
 */
export const ProfileTextFieldRow = ({ title, error, ...box }: TextProps) => (
  <View>
    <View style={rowStyles.row}>
      <Title>{title}</Title>
      <TextBox
        {...box}
        accessibilityLabel={title}
        autoCorrect={false}
        returnKeyType="done"
        customContainerStyle={styles.box}
        customTextContainerStyle={styles.typed}
      />
    </View>
    <ErrorLine text={error} style={styles.error} />
  </View>
);

export const ProfileValueFieldRow = ({ title, value }: { title: string; value: string }) => (
  <View style={rowStyles.row}>
    <Title>{title}</Title>
    <Text selectable type="Sys/Body3" color="GREY_700" textAlign="right" style={rowStyles.fill}>
      {value}
    </Text>
  </View>
);

type PickerProps = {
  title: string;
  options: Option[];
  value: number | null;
  /** What the row says for a value, where that isn't its option's label. */
  labelOf?: (value: number | null) => string;
  onChangeValue: (value: number) => void;
};

/**
 * The row's text is `labelOf`'s answer if there is one, otherwise the label of the matching
 * option. A value without a match, such as null for a gender never chosen, leaves the right side
 * blank.
 */
export const ProfilePickerFieldRow = ({ title, options, value, labelOf, onChangeValue }: PickerProps) => {
  // With no value yet, the picker starts at 1. That is only its starting position: the form keeps
  // null until `onChangeValue` is called.
  const { open, picker } = usePicker(value ?? 1, onChangeValue);
  // While the picker is open the row follows its selection. With 2 stored and 3 selected it reads
  // as 3, and once closed it shows the form's value again.
  const shown = picker.isVisible ? picker.selectedValue : value;
  return (
    <View>
      <Touchable style={rowStyles.row} onPress={open}>
        <Title>{title}</Title>
        <Text type="Sys/Body3" color="GREY_900" textAlign="right" style={rowStyles.fill}>
          {labelOf?.(shown) ?? options.find((option) => option.value === shown)?.label}
        </Text>
      </Touchable>
      <BasicPicker {...picker} label={title} options={options} />
    </View>
  );
};

/**
 * `||` lets both null and 0 fall back to Tokyo. The fallback is for display only: unless the user
 * picks a region, the form keeps its empty value and none is sent.
 */
export const ProfileRegionFieldRow = ({ value, onChangeValue }: Pick<PickerProps, 'value' | 'onChangeValue'>) => (
  <ProfilePickerFieldRow
    title={Translator.t('general.term.mainArea')}
    options={regionOptions(useAppSelector(selectRegions))}
    value={value || RegionTypes.tokyo}
    labelOf={getRegionName}
    onChangeValue={onChangeValue}
  />
);

const styles = StyleSheet.create({
  title: { minWidth: 100 },
  box: { height: 48, borderWidth: 0 },
  typed: { paddingHorizontal: 0, fontSize: 14, textAlign: 'right' },
  error: { paddingHorizontal: 16, paddingBottom: 10, textAlign: 'right' },
});
