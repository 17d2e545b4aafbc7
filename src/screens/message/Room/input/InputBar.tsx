import { useState, type ReactNode } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import { SendIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { keepsFieldFocused, sendsOnEnter } from '@/platform/fieldKeyboard';
import { useKeyboardProgress } from '@/platform/keyboard';
import { MessageField } from '@/screens/message/parts/MessageField';
import { LONGEST_TEXT } from '@/store/messages/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = {
  /** Left of the field. */
  children: ReactNode;
  /** Tells whether the message was stored, however late that is. */
  onSend: (text: string) => Promise<boolean>;
};

/** It keeps the typed text to itself, so that a keystroke redraws nothing else. */
export const InputBar = ({ children, onSend }: Props) => {
  const [text, setText] = useState('');
  const { bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardProgress();
  const clearOfHomeBar = useAnimatedStyle(() => ({ marginBottom: (1 - keyboard.get()) * bottom }));
  const send = async () => {
    setText('');
    // A refused message comes back, unless something new stands there.
    if (!(await onSend(text))) setText((newer) => newer || text);
  };
  return (
    <Animated.View style={[styles.bar, clearOfHomeBar]}>
      {children}
      <MessageField
        {...sendsOnEnter(text ? send : undefined)}
        value={text}
        maxLength={LONGEST_TEXT}
        style={styles.field}
        onChangeText={setText}
      />
      <Touchable
        {...keepsFieldFocused}
        label={Translator.t('general.btn.send')}
        disabled={!text}
        style={styles.send}
        onPress={send}
      >
        <SendIcon style={{ width: 22, color: text ? Color.CORAL_400 : Color.GREY_400 }} />
      </Touchable>
    </Animated.View>
  );
};

const styles = createStyle({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingLeft: 12 },
  field: { flex: 1, minHeight: 36, maxHeight: 136, marginLeft: 8, paddingTop: 8, paddingBottom: 8 },
  send: { alignSelf: 'flex-end', paddingVertical: 7, paddingHorizontal: 12 },
});
