/*
 * Draws two labelled options with a dot between them, for switching between two lists. It keeps no
 * state: the caller says through `active` which one is on show and changes that in `onPress`. Each
 * option has its own colour when active and the same grey otherwise.
 */
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Choice = { label: MessageKey; count?: number; active: boolean; onPress: () => void };

/** Two lists by name and length, of which one is on show. */
export const ListSwitch = ({ first, second }: Record<'first' | 'second', Choice>) => (
  <View style={styles.row}>
    <Option {...first} color="GREY_900" />
    <View style={styles.dot} />
    <Option {...second} color="CORAL_400" />
  </View>
);

/**
 * A missing `count` joins as an empty text, and `trim` removes the blank left behind it; a count
 * of 0 is still shown, as in "Label 0".
 */
const Option = ({ label, count, active, color, onPress }: Choice & { color: 'GREY_900' | 'CORAL_400' }) => (
  <Touchable selected={active} style={styles.option} onPress={onPress}>
    <Text framed type="Sys/Caption-Emphasis" color={active ? color : 'GREY_500'}>
      {[Translator.t(label), count].join(' ').trim()}
    </Text>
  </Touchable>
);

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', marginRight: 'auto' },
  option: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 12 },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: Color.GREY_500 },
});
