import { useIsFocused, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { registerForm } from '@/components/navigation/typedForms';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { withoutScreen } from '@/components/navigation/useResetPrevScreen';
import { Translator } from '@/i18n/Translator';
import { alert, type CloseAlert } from '@/platform/alert';
import { usePageGuard } from '@/platform/usePageGuard';
import { useIsOpen } from '@/utils/useIsOpen';

type Options = {
  /** The dialog's title and text in place of the usual question, answered with a plain "OK". */
  question?: [title: string, text?: string];
};

/** In ms. A save that takes longer may be given up. */
const LONGEST_SAVE = 5000;

/**
 * While `changed`, every way out of the screen asks first: the header's button (which simply goes back), a swipe, the
 * system's back key, a move elsewhere that closes it, closing the browser's tab. While `saving` only the save leads out,
 * unless it hangs.
 *
 * Gives `leave`, which asks nothing, for after a save or a delete: `leave()` closes the screen, also from beneath another
 * that the user has opened meanwhile; `leave(() => navigation.navigate(…))` goes elsewhere. And a function that closes the
 * screen after the question, even without changes.
 */
export const useDiscardQuestion = (changed: boolean, saving: boolean, { question }: Options = {}) => {
  const navigation = useAppNavigation();
  const { key, name: screen, params } = useRoute();
  const { planId }: { planId?: number } = params ?? {};
  const leaving = useRef(false);
  const hasHung = useRef(false);
  const close = useRef<CloseAlert>(undefined);
  const isAsking = useRef(false);
  /** Tells the move that waits whether it may close the screen. */
  const tellMove = useRef<(mayClose: boolean) => void>(undefined);
  const isShown = useIsFocused();
  const isOpen = useIsOpen();

  const endWait = (mayClose: boolean) => {
    tellMove.current?.(mayClose);
    tellMove.current = undefined;
  };

  const ask = (discard: () => void) => {
    isAsking.current = true;
    const answer = (next: () => void) => () => {
      isAsking.current = false;
      next();
    };
    const cancel = Translator.t('general.btn.cancel');
    const stay = { text: cancel, style: 'cancel', onPress: answer(() => endWait(false)) } as const;
    const onPress = answer(discard);
    close.current = question
      ? alert(question[0], question[1], [stay, { text: 'OK', onPress }])
      : alert('', Translator.t('general.text.confirmDiscardAndBack'), [
          stay,
          { text: Translator.t('general.btn.discardChanges'), style: 'destructive', onPress },
        ]);
  };

  const isSaving = () => saving && !hasHung.current;

  const askForMove = useEffectEvent(() => {
    if (!tellMove.current || isSaving() || isAsking.current) return;
    ask(() => endWait(true));
  });
  const onMove = useEffectEvent((tell: (mayClose: boolean) => void) => {
    // Of two moves the newer one counts.
    endWait(false);
    tellMove.current = tell;
    askForMove();
  });
  const onSaved = useEffectEvent(() => endWait(true));
  useEffect(() => {
    if (!changed) return;
    const unregister = registerForm({
      key,
      screen,
      planId,
      isLeaving: () => leaving.current,
      mayClose: () => new Promise((resolve) => onMove(resolve)),
    });
    return () => {
      unregister();
      onSaved();
    };
  }, [changed, key, screen, planId]);

  useEffect(() => {
    hasHung.current = false;
    if (!saving) return askForMove();
    const timer = setTimeout(() => {
      hasHung.current = true;
      askForMove();
    }, LONGEST_SAVE);
    return () => clearTimeout(timer);
  }, [saving]);
  // A save that has hung can still end, and open the next screen under the question. And whoever has gone elsewhere is
  // not to be pulled away from there by a move that waited.
  const onHidden = useEffectEvent(() => {
    close.current?.();
    isAsking.current = false;
    endWait(false);
  });
  useEffect(() => () => onHidden(), [isShown]);

  const askToLeave = (discard: () => void) => {
    // The save will close the screen, and phones can't take back a question that is open then.
    if (!isSaving()) ask(discard);
  };

  usePageGuard(changed);
  usePreventRemove(changed, ({ data: { action } }) => {
    // A screen that is removed while another covers it asks nothing: the user isn't looking at it.
    if (leaving.current || !navigation.isFocused()) return navigation.dispatch(action);
    askToLeave(() => {
      // A save may have closed the screen while the question was open.
      if (navigation.isFocused()) navigation.dispatch(action);
    });
  });

  const closeScreen = () => {
    if (navigation.isFocused()) navigation.goBackIfHere();
    else if (isOpen()) navigation.dispatch((stack) => withoutScreen(stack, key));
  };

  const leave = (move = closeScreen) => {
    leaving.current = true;
    move();
    leaving.current = false;
  };
  return [leave, () => askToLeave(leave)] as const;
};
