import { useAppSelector } from '@/store/hooks';
import { selectSearchText } from '@/store/ui/searchSuggest/selectors';
import { useAfterTyping } from '@/utils/useAfterTyping';

const PAUSE = 400;

/** The text of the search box. `onPause` is the moment to ask the backend about it. */
export function useTypedText(onPause: (text: string) => void) {
  const text = useAppSelector(selectSearchText);
  useAfterTyping(text, PAUSE, onPause, { atFirst: true });
  return text;
}
