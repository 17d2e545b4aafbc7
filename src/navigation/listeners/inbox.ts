import { useEffect, useEffectEvent, useState } from 'react';
import { closeActionSheet } from '@/platform/actionSheet';
import { useAppSelector } from '@/store/hooks';

type Inbox<Item> = ReturnType<typeof createInbox<Item>>;

/**
 * Links or messages by which the app is opened from outside. The newest one waits until it can be followed, also while
 * the navigation tree is rebuilt, and is followed once.
 */
export function createInbox<Item>(
  getLaunching: () => Promise<Item | null | undefined>,
  onArrival: (deliver: (item: Item) => void) => unknown,
) {
  let waiting: Item | null | undefined;
  let follower: ((item: Item) => void) | undefined;
  let isOpen = false;

  const deliver = (item: Item | null | undefined) => {
    waiting = item;
    if (!item || !follower) return;
    waiting = undefined;
    follower(item);
  };

  return {
    open(withLaunching: boolean) {
      if (isOpen) return;
      isOpen = true;
      onArrival(deliver);
      if (withLaunching) getLaunching().then(deliver, () => {});
    },
    /** Gives the function that stops listening. */
    follow(next: (item: Item) => void) {
      follower = next;
      deliver(waiting);
      return () => {
        follower = undefined;
      };
    },
  };
}

/** Follows what arrives while `ready`; what came before waits for it. */
export function useInbox<Item>(inbox: Inbox<Item>, ready: boolean, follow: (item: Item) => void) {
  // After a restart for another language the app must not follow what once launched it.
  const revoked = useAppSelector(({ appParam }) => appParam.revokeItalLink);
  const [withLaunching] = useState(!revoked);
  useEffect(() => inbox.open(withLaunching), [inbox, withLaunching]);

  const onItem = useEffectEvent((item: Item) => {
    closeActionSheet();
    follow(item);
  });
  useEffect(() => {
    if (!ready) return;
    let stop: (() => void) | undefined;
    // The screens mount in this same commit, and can be navigated to only after it.
    const timer = setTimeout(() => {
      stop = inbox.follow((item) => onItem(item));
    });
    return () => {
      clearTimeout(timer);
      stop?.();
    };
  }, [inbox, ready]);
}
