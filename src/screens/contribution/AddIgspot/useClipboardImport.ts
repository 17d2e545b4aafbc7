import { useRef } from 'react';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { copyText, readCopiedText, readsOnPress } from '@/platform/clipboard';
import { isAndroid } from '@/platform/device';
import { useAppDispatch } from '@/store/hooks';
import { importInstagram } from '@/store/igspotForm/thunks';
import { beginRequest } from '@/store/requests';
import { AlertHelper } from '@/utils/AlertHelper';
import { instagramPath, isPostPath } from '@/utils/instagram';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useReturnToForeground } from '@/utils/useReturnToForeground';

/**
 * Loads the post whose link is copied, and goes on: when the user comes back with it, or has pressed to paste it. Reading
 * is no part of that: a browser may ask the user first, and nothing waits for an answer that never comes.
 */
export function useClipboardImport() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [oneAtATime, loading] = useOneAtATime();
  const [oneReturnAtATime] = useOneAtATime();
  /** The link that got no answer. It may be off the clipboard by now, and counts until something else is copied. */
  const unanswered = useRef('');

  async function readLink() {
    const text = await readCopiedText();
    return text === '' ? unanswered.current : text;
  }

  async function importPost(text: string) {
    unanswered.current = '';
    const path = instagramPath(text);
    const isPost = path !== undefined && isPostPath(path);
    let isImported = false;
    try {
      if (isPost) isImported = await dispatch(importInstagram(text));
    } catch (error) {
      unanswered.current = text;
      if (navigation.isFocused()) AlertHelper.showError(error);
      return;
    }
    if (!navigation.isFocused()) return;
    if (isImported) navigation.navigate('app/add-igspot/confirm');
    else alert(Translator.t('addIgspot.importError'), Translator.t('addIgspot.importErrorDetail'));
  }

  async function importAfterReturn() {
    const text = await readLink();
    if (!text || instagramPath(text) === undefined || !navigation.isFocused()) return;
    await oneAtATime(async () => {
      // So that the next return doesn't try the same link again.
      await copyText('');
      await importPost(text);
    });
  }

  /**
   * Unlike a return, a press is also told when there was no link, and the next one may try the same link again. Firefox's
   * question is declined by a press beside it: that needs no answer.
   */
  async function onPressPaste() {
    // Firefox answers all presses at once.
    const isNewest = beginRequest('igspotForm/paste');
    const text = await readLink();
    if (text !== undefined && isNewest() && navigation.isFocused()) await oneAtATime(() => importPost(text));
  }

  const onReturn = () => {
    if (navigation.isFocused()) oneReturnAtATime(importAfterReturn);
  };
  // Android's clipboard reads as empty until the app's window has the focus, which comes after the foreground. An iPhone
  // asks the user before it is read, and would be asked again by the return from that question.
  useReturnToForeground(onReturn, { withFocus: isAndroid, fromElsewhere: true });
  return { loading, onPressPaste: readsOnPress ? onPressPaste : undefined };
}
