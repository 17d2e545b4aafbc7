/*
 * Provides the building blocks that the date and time rows share: a labelled row, a button that
 * shows a value and opens its picker, and the look of an empty box. They hold no state; the value,
 * the open state and the handlers come from the parent. The picker itself isn't drawn here, the
 * parent puts it below the row.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowDownIcon, ArrowUpIcon, CloseCircleIcon, PlusIcon } from '@/components/icons';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/**
 * The label keeps a minimum width, and the children take the rest if they stretch, as
 * `PickerButton` does; two of them in one row share the space equally.
 */
export const Row = ({ label, children }: { label: MessageKey; children: ReactNode }) => (
  <RowColumn style={styles.row}>
    <Text type="Sys/Body3" color="GREY_800" style={styles.label}>
      {Translator.t(label)}
    </Text>
    {children}
  </RowColumn>
);

type ButtonProps = {
  /** What it holds, for screen readers. */
  name: string;
  /**
   * Already formatted for display. An empty text counts as none, so `empty` is drawn instead.
   */
  text?: string;
  /** Shown while there is no text. */
  empty: ReactNode;
  /** Its picker is open. */
  isActive: boolean;
  /**
   * The arrow appears beside a text only, and points up while the picker is open.
   */
  hasArrow?: boolean;
  onPress: () => void;
  /** Offered while there is a text and the picker is closed. */
  onClear?: () => void;
};

/** Shows a date or a time, and opens its picker. */
export const PickerButton = ({ name, text, empty, isActive, hasArrow, onPress, onClear }: ButtonProps) => {
  const color = isActive ? 'ORIENTAL_BLUE_500' : 'GREY_900';
  const Arrow = isActive ? ArrowUpIcon : ArrowDownIcon;
  // The clear button is a sibling of the box, laid over its right end, so it has a press and a
  // label of its own. A filled box keeps 36 points of padding there even when the button is
  // hidden, so that the text doesn't widen into that space when the picker opens.
  return (
    <View style={styles.place}>
      <Touchable
        label={text ? `${name} ${text}` : name}
        aria-expanded={isActive}
        style={[styles.box, !!text && styles.filled, isActive && styles.active]}
        onPress={onPress}
      >
        {text ? (
          <Text
            type={isActive ? 'Sys/Headline2(1st)' : 'Sys/Headline2(2nd)'}
            color={color}
            numberOfLines={1}
            {...shrinkToFit(text)}
            style={styles.text}
          >
            {text}
          </Text>
        ) : (
          empty
        )}
        {!!text && hasArrow && <Arrow style={[styles.icon, { color: Color[color] }]} />}
      </Touchable>
      {!!text && !isActive && onClear && (
        <Touchable label={`${name} ${Translator.t('general.btn.clear')}`} style={styles.clear} onPress={onClear}>
          <CloseCircleIcon style={styles.icon} />
        </Touchable>
      )}
    </View>
  );
};

/**
 * A fragment without a container: it relies on its parent to lay out icon and text in a row, as
 * the `box` style does.
 */
export const Invitation = ({ text }: { text: MessageKey }) => (
  <>
    <PlusIcon style={styles.icon} />
    <Text type="Sys/Headline3" color="GREY_700">
      {Translator.t(text)}
    </Text>
  </>
);

/** Looks like an empty `PickerButton`, for a menu that does the pressing. */
export const AddBox = () => (
  <View style={styles.box}>
    <Invitation text="general.btn.add" />
  </View>
);

/**
 * `clear` has the same height as `box`, 48, so its icon is centred on the line of the text. Both
 * heights have to change together.
 */
const styles = createStyle({
  row: { justifyContent: 'space-between', gap: 8, minHeight: 36 },
  label: { minWidth: 48 },
  place: { flex: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 48,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Color.GREY_400,
  },
  filled: { justifyContent: 'flex-start', paddingRight: 36 },
  active: { borderColor: Color.ORIENTAL_BLUE_500 },
  text: { flexShrink: 1 },
  icon: { width: 16, height: 16, color: Color.GREY_700 },
  clear: { position: 'absolute', right: 0, alignItems: 'center', justifyContent: 'center', width: 40, height: 48 },
});
