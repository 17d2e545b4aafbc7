import { Translator, type MessageKey } from '@/i18n/Translator';
import { alert, type AlertButton } from '@/platform/alert';
import { isIOS } from '@/platform/device';

/** What another member did meanwhile, and the names of the two ways to end the edit: with one's own version, or without. */
const conflicts = {
  planUpdated: {
    title: 'plan.confirmHasUpdate.title',
    message: 'plan.confirmHasUpdate.description',
    keep: 'plan.confirmHasUpdate.overwrite',
    discard: 'plan.confirmHasUpdate.discard',
  },
  scheduleUpdated: {
    title: 'schedule.confirmHasUpdate.title',
    message: 'schedule.confirmHasUpdate.description',
    keep: 'schedule.confirmHasUpdate.overwrite',
    discard: 'schedule.confirmHasUpdate.discard',
  },
  scheduleDeleted: {
    title: 'schedule.confirmDeleteAlert.title',
    message: 'schedule.confirmDeleteAlert.description',
    keep: 'schedule.confirmDeleteAlert.addAsAnewSchedule',
    discard: 'schedule.confirmHasUpdate.discard',
  },
} satisfies Record<string, Record<string, MessageKey>>;

type Choice = 'return' | 'keep' | 'discard';

export const askAboutConflict = (conflict: keyof typeof conflicts) =>
  new Promise<Choice>((answer) => {
    const { title, message, keep, discard } = conflicts[conflict];
    const button = (text: MessageKey, choice: Choice, style?: AlertButton['style']) => ({
      text: Translator.t(text),
      style,
      onPress: () => answer(choice),
    });
    const buttons = [
      // The browser's Escape key presses a "cancel" button; iOS would move one to the end.
      button('plan.confirmHasUpdate.return', 'return', isIOS ? undefined : 'cancel'),
      button(keep, 'keep'),
      button(discard, 'discard', 'destructive'),
    ];
    alert(Translator.t(title), Translator.t(message), isIOS ? buttons : buttons.reverse());
  });
