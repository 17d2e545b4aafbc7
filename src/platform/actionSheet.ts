import { useActionSheet as useSheet } from '@expo/react-native-action-sheet';
import { Translator } from '@/i18n/Translator';
import { sleep } from '@/utils/sleep';

type Action = { text: string; destructive?: boolean; onPress?: () => void };
type Options = { title?: string; onCancel?: () => void };

/** In ms. The sheet counts as open until it is drawn closed, and drops without a word what is asked before that. */
const CLOSING = 100;

/** Gives a function that asks for one of several actions, "cancel" being added as the last. An action may ask again. */
export const useActionSheet = () => {
  const { showActionSheetWithOptions } = useSheet();
  return (actions: Action[], { title, onCancel }: Options = {}) => {
    const entries = [...actions, { text: Translator.t('general.btn.cancel'), onPress: onCancel }];
    showActionSheetWithOptions(
      {
        title,
        options: entries.map(({ text }) => text),
        cancelButtonIndex: actions.length,
        destructiveButtonIndex: actions.flatMap(({ destructive }, index) => (destructive ? index : [])),
      },
      async (index) => {
        await sleep(CLOSING);
        entries[index ?? actions.length]?.onPress?.();
      },
    );
  };
};
