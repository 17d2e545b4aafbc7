import type { ReactNode } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { Touchable } from '@/components/buttons/Touchable';
import { SendIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { keepsFieldFocused, sendsOnEnter } from '@/platform/fieldKeyboard';
import { useKeyboardProgress } from '@/platform/keyboard';
import { MessageField } from '@/screens/message/parts/MessageField';
import { actions } from '@/store/dmRooms/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LONGEST_TEXT } from '@/store/messages/records';
import type { RootState } from '@/store/rootReducer';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = {
  roomId: string;
  /** Left of the field. */
  children: ReactNode;
  /** Tells whether the message was stored, however late that is. */
  onSend: (text: string) => Promise<boolean>;
};

/** What is typed stays with its room until it is sent. Only this bar reads it, so that a keystroke redraws nothing else. */
export const InputBar = ({ roomId, children, onSend }: Props) => {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const text = useAppSelector(({ dmRooms }) => dmRooms.drafts[roomId] ?? '');
  const setText = (typed: string) => dispatch(actions.setDraft({ roomId, text: typed }));
  const { bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardProgress();
  const clearOfHomeBar = useAnimatedStyle(() => ({ marginBottom: (1 - keyboard.get()) * bottom }));
  const send = async () => {
    setText('');
    // A refused message comes back, unless something new stands there. The user may have left the room meanwhile.
    if (!(await onSend(text)) && !store.getState().dmRooms.drafts[roomId]) setText(text);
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
