import { useDeferredValue } from 'react';
import { useAppSelector } from '@/store/hooks';
import { selectSearchText } from '@/store/ui/searchSuggest/selectors';
import { useAfterTyping } from '@/utils/useAfterTyping';

const PAUSE = 400;

/**
 * The text of the search box, a moment late: a key shows in the box before the suggestions are drawn. `onPause` is the
 * moment to ask the backend about it.
 */
export function useTypedText(onPause: (text: string) => void) {
  const text = useAppSelector(selectSearchText);
  useAfterTyping(text, PAUSE, onPause, { atFirst: true });
  return useDeferredValue(text);
}
