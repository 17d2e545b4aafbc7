import { useEffect, useSyncExternalStore, type ComponentType } from 'react';

import { isPageOutdated } from '@/platform/browserPage';
import { restartApp } from '@/platform/restart';
import { changeSignal } from '@/utils/changeSignal';

/** Stands in a part's place until its code has arrived, and after a failure. */
export type PartNotice = ComponentType<{ failed: boolean; onRetry: () => void }>;

/**
 * A part of the app whose code is fetched when it is first drawn. In a browser that can fail, and React's own `lazy` would
 * keep the failure for good: here `onRetry` fetches it again, and so does each new place that draws it.
 */
export function lazyPart<Props extends object>(load: () => Promise<ComponentType<Props>>, Notice: PartNotice) {
  let part: ComponentType<Props> | 'due' | 'loading' | 'failed' = 'due';
  let isGone = false;
  const { tell, subscribe } = changeSignal();

  const change = (next: typeof part) => {
    part = next;
    tell();
  };

  async function fetchPart() {
    if (part !== 'due' && part !== 'failed') return;
    change('loading');
    try {
      change(await load());
    } catch {
      change('failed');
      isGone = await isPageOutdated();
    }
  }

  // Only the new page knows the names of today's files. Changes that a reload would lose have the browser ask first.
  const retry = () => void (isGone ? restartApp() : fetchPart());

  return function LazyPart(props: Props) {
    const Part = useSyncExternalStore(subscribe, () => part);
    useEffect(() => void fetchPart(), []);
    if (typeof Part === 'string') return <Notice failed={Part === 'failed'} onRetry={retry} />;
    return <Part {...props} />;
  };
}
