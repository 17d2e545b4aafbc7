import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { copyText, readCopiedText } from '@/platform/clipboard';
import { isAndroid } from '@/platform/device';
import { useAppDispatch } from '@/store/hooks';
import { importInstagram } from '@/store/igspotForm/thunks';
import { instagramPath, isPostPath } from '@/utils/instagram';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useReturnToForeground } from '@/utils/useReturnToForeground';

/** When the user comes back with a post's link copied, loads the post and goes on. Says whether that is under way. */
export function useClipboardImport() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [oneAtATime, loading] = useOneAtATime();

  async function importCopiedPost() {
    const text = await readCopiedText();
    const path = instagramPath(text);
    if (path === undefined) return;
    // So that the next return doesn't try the same link again.
    await copyText('');
    const isImported = isPostPath(path) && (await dispatch(importInstagram(text)));
    if (!navigation.isFocused()) return;
    if (isImported) navigation.navigate('app/add-igspot/confirm');
    else alert(Translator.t('addIgspot.importError'), Translator.t('addIgspot.importErrorDetail'));
  }

  const onReturn = () => {
    if (navigation.isFocused()) oneAtATime(importCopiedPost);
  };
  // Android's clipboard reads as empty until the app's window has the focus, which comes after the foreground. An iPhone
  // asks the user before it is read, and would be asked again by the return from that question.
  useReturnToForeground(onReturn, { withFocus: isAndroid, fromElsewhere: true });
  return loading;
}
