import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { copyAndTell } from '@/platform/copyAndTell';
import type { DmMessageRecord } from '@/store/messages/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { useOnTurn } from '@/theme/useOnTurn';

/** A message, and where the upper edge of its bubble is in the window. */
export type TooltipTarget = { message: DmMessageRecord; isOwn: boolean; middle: number; top: number };

type Props = { target?: TooltipTarget; onDeleteMessage: (id: string) => void; onClose: () => void };

const BUTTON = { width: 50, height: 36 };
const POINTER = 6;
const MARGIN = 8;

/** What can be done with a message, above its bubble. */
export const Tooltip = ({ target, ...props }: Props) => (
  <AnimatedModal visible={!!target} place="full" backdropOpacity={0.2} onClose={props.onClose}>
    <Touchable role="none" dim={1} style={StyleSheet.absoluteFill} onPress={props.onClose} />
    {target && <TooltipContent target={target} {...props} />}
  </AnimatedModal>
);

const TooltipContent = ({ target: { message, isOwn, middle, top }, onDeleteMessage, onClose }: Required<Props>) => {
  const app = useAppSize();
  const insets = useSafeAreaInsets();
  useOnTurn(onClose);
  const { id, text } = message;
  const buttons = [
    ...(text ? [{ label: Translator.t('general.btn.copy'), act: () => copyAndTell(text, 'コピーしました') }] : []),
    ...(isOwn ? [{ label: '削除', act: () => onDeleteMessage(id) }] : []),
  ];
  const width = buttons.length * BUTTON.width;
  // A long message may begin above the screen.
  const place = {
    top: Math.max(top - BUTTON.height - POINTER, insets.top + MARGIN),
    left: Math.min(Math.max(middle - app.left - width / 2, MARGIN), app.width - width - MARGIN),
  };
  return (
    <View role="menu" style={[styles.tooltip, place]}>
      <View style={[styles.pointer, { left: width / 2 - POINTER }]} />
      {buttons.map(({ label, act }) => (
        <Touchable
          key={label}
          role="menuitem"
          style={styles.button}
          onPress={() => {
            act();
            onClose();
          }}
        >
          <Text type="Sys/Caption" color="GREY_50">
            {label}
          </Text>
        </Touchable>
      ))}
    </View>
  );
};

const styles = createStyle({
  tooltip: { position: 'absolute', flexDirection: 'row', borderRadius: 8, backgroundColor: Color.GREY_900 },
  pointer: {
    position: 'absolute',
    bottom: 2 - POINTER,
    width: 2 * POINTER,
    height: 2 * POINTER,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Color.GREY_900,
  },
  button: { ...BUTTON, alignItems: 'center', justifyContent: 'center' },
});
