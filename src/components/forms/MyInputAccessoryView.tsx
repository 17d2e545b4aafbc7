import { InputAccessoryView, Keyboard, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { isIOS } from '@/platform/device';
import { Color } from '@/theme/colors';

/** For a field's `inputAccessoryViewID`. */
export const InputAccessoryType = { DONE: 'IAV_DONE' } as const;

/**
 * A bar that closes an iPhone's keyboard, for fields in which the return key adds a line. It stands after its field.
 * React Native is going to drop its view, but has no other yet that belongs to a field.
 */
export const MyInputAccessoryView = () =>
  isIOS && (
    <InputAccessoryView nativeID={InputAccessoryType.DONE}>
      <View style={styles.bar}>
        <Touchable hitSlop={10} onPress={Keyboard.dismiss}>
          <Text type="Sys/Headline3" color="GREY_900">
            完了
          </Text>
        </Touchable>
      </View>
    </InputAccessoryView>
  );

const styles = StyleSheet.create({
  bar: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    height: 35,
    paddingHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Color.GREY_400,
    backgroundColor: Color.WHITE,
  },
});
