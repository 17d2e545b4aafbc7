/*
 * Lets the user choose one of several options, with a different control for each platform: a wheel
 * in a bottom sheet on iOS, the system's list on Android, a dialog of radio buttons elsewhere.
 * None of them keeps the choice or closes itself; they report to the parent, which changes
 * `selectedValue` and `isVisible`. The wheel reports changes and confirmation separately, whereas
 * the other two give one final answer.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, View, type ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { isAndroid, isIOS } from '@/platform/device';
import { SystemListPicker, WheelPicker, type Option } from '@/platform/pickers';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

export type { Option };

export type BasicPickerProps = {
  /** The parent opens and closes it; `usePicker` holds the state for that. */
  isVisible: boolean;
  /** What is asked for, for screen readers. */
  label: string;
  /**
   * The values must differ from each other: the dialog uses them as keys and to find the checked
   * row.
   */
  options: Option[];
  selectedValue: number;
  /** iOS: the wheel came to rest. */
  onChangeValue: (value: number) => void;
  /** iOS: gets `selectedValue`. */
  onClickDone: (value: number) => void;
  /** iOS: the sheet's Cancel was pressed. */
  onPressCancel: () => void;
  /** Android and the browser: the choice, or nothing when the list was dismissed. */
  onChangeValueAndroid: (value?: number) => void;
};

/** Asks for one of a list in the way of each platform. */
export const BasicPicker = (props: BasicPickerProps) => {
  if (isIOS) return <WheelSheet {...props} />;
  // iOS has already returned, so what isn't Android here is the browser.
  if (!isAndroid) return <ListDialog {...props} />;
  const { isVisible, options, selectedValue, onChangeValueAndroid } = props;
  // The system's list gets no visibility flag, so mounting is what shows it. The parent has to
  // reset `isVisible` when `onEnd` comes, with or without a value.
  return isVisible && <SystemListPicker options={options} selected={selectedValue} onEnd={onChangeValueAndroid} />;
};

/**
 * The choice takes a round trip: the wheel comes to rest, `onChangeValue` tells the parent, and
 * the new `selectedValue` comes back as a prop. Done then returns that prop.
 */
const WheelSheet = ({
  isVisible,
  options,
  selectedValue,
  onChangeValue,
  onClickDone,
  onPressCancel,
}: BasicPickerProps) => {
  const styles = useStyles();
  // The wheel may come to rest after Done or Cancel, while the sheet slides away with the handlers that it last had.
  const isOpen = useRef(isVisible);
  // The ref is one object across renders, so even an old handler reads the current state from it.
  // A plain `isVisible` in the handler would stay true there.
  useEffect(() => {
    isOpen.current = isVisible;
  }, [isVisible]);
  // A wheel that stops after closing is ignored, so it can't alter a value already confirmed or
  // cancelled.
  const onRest = (value: number) => isOpen.current && onChangeValue(value);
  return (
    <AnimatedModal visible={isVisible} animation="slide" place="bottom">
      <View style={styles.sheet}>
        <RowColumn style={styles.bar}>
          <Touchable hitSlop={12} onPress={onPressCancel}>
            <Text type="Sys/Headline2(2nd)" color="CORAL_400">
              {Translator.t('general.btn.cancel')}
            </Text>
          </Touchable>
          <Touchable hitSlop={12} onPress={() => onClickDone(selectedValue)}>
            <Text type="Sys/Headline2(1st)" color="CORAL_400">
              {Translator.t('general.btn.done')}
            </Text>
          </Touchable>
        </RowColumn>
        <WheelPicker options={options} selected={selectedValue} onChange={onRest} />
      </View>
    </AnimatedModal>
  );
};

/**
 * Used both for the rows' style and for the scroll position; if they differed, the list would open
 * at the wrong place.
 */
const ROW_HEIGHT = 48;

/**
 * Dismissing the dialog calls `onEnd` without a value, which the parent must tell apart from a
 * choice of 0.
 */
const ListDialog = ({ isVisible, label, options, selectedValue, onChangeValueAndroid: onEnd }: BasicPickerProps) => {
  const styles = useStyles();
  const list = useRef<ScrollViewInstance>(null);
  // Centres the selected row, once the layout has told the list's height. For index 10 and a
  // height of 480 the row's middle lies at 10.5 * 48 = 504, so the list scrolls to 504 - 240 =
  // 264. Near the top, or when no option matches and the index is -1, the result can be negative,
  // and the browser stays at 0.
  const showSelected = (height: number) => {
    const index = options.findIndex(({ value }) => value === selectedValue);
    list.current?.scrollTo({ y: (index + 0.5) * ROW_HEIGHT - height / 2, animated: false });
  };
  return (
    <AnimatedModal visible={isVisible} onClose={() => onEnd()}>
      <ScrollView
        ref={list}
        role="radiogroup"
        aria-label={label}
        style={styles.dialog}
        onLayout={({ nativeEvent }) => showSelected(nativeEvent.layout.height)}
      >
        {options.map((option) => (
          <RadioButton
            key={option.value}
            size={20}
            text={option.label}
            checked={option.value === selectedValue}
            style={styles.row}
            onClick={() => onEnd(option.value)}
          />
        ))}
      </ScrollView>
    </AnimatedModal>
  );
};

/**
 * The sheet's padding keeps the wheel above the bottom inset. The dialog takes at most 70% of the
 * app's height: of 800 that is 560, or 11 full rows, and the rest scrolls.
 */
const useStyles = () => {
  const { color, radius } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { height } = useAppSize();
  return createStyle({
    sheet: { paddingBottom: bottom, backgroundColor: color.GREY_50 },
    bar: {
      justifyContent: 'space-between',
      height: 44,
      paddingHorizontal: 16,
      borderBottomWidth: 1,
      borderColor: color.GREY_200,
    },
    dialog: { width: 280, maxHeight: height * 0.7, borderRadius: radius.medium, backgroundColor: color.GREY_50 },
    row: { gap: 12, height: ROW_HEIGHT, paddingHorizontal: 20 },
  });
};
