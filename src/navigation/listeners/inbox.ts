import { useEffect, useEffectEvent, useState } from 'react';
import { type LinkNavigation, linkNavigation } from '@/components/links/linkNavigation';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { closeActionSheet } from '@/platform/actionSheet';
import { useAppSelector } from '@/store/hooks';
import { sameSession } from '@/store/requests';

type Inbox<Item> = ReturnType<typeof createInbox<Item>>;
type Arrival<Item> = { item: Item; isNewest: () => boolean };

/** In all inboxes: whatever the app is opened with next takes the place of what came before. */
let arrivals = 0;

/**
 * Links or messages by which the app is opened from outside. The newest one waits until it can be followed, also while
 * the navigation tree is rebuilt, and is followed once.
 */
export function createInbox<Item>(
  getLaunching: () => Promise<Item | null | undefined>,
  onArrival: (deliver: (item: Item) => void) => unknown,
) {
  let waiting: Arrival<Item> | undefined;
  let follower: ((arrival: Arrival<Item>) => void) | undefined;
  let hasAsked = false;

  const handOver = () => {
    const arrival = waiting;
    if (!arrival || !follower) return;
    waiting = undefined;
    if (arrival.isNewest()) follower(arrival);
  };
  const deliver = (item: Item) => {
    const number = ++arrivals;
    waiting = { item, isNewest: () => number === arrivals };
    handOver();
  };
  // From the first moment: an iPhone keeps no link for who listens later, and the offline page may come before the screens.
  onArrival(deliver);

  return {
    /** What launched the app counts unless something has come since. */
    askForLaunching(isWanted: boolean) {
      if (hasAsked) return;
      hasAsked = true;
      const take = (item?: Item | null) => item && arrivals === 0 && deliver(item);
      if (isWanted) getLaunching().then(take, () => {});
    },
    /** Gives the function that stops it. */
    follow(next: (arrival: Arrival<Item>) => void) {
      follower = next;
      handOver();
      return () => {
        follower = undefined;
      };
    },
    /** Takes back what couldn't be followed, unless the next try could only fail like this one. */
    waitAgain(arrival: Arrival<Item>) {
      if (!follower) waiting = arrival;
      return !follower;
    },
  };
}

/** Follows what arrives while `ready`; what came before waits for it. Once something newer has come, it moves no more. */
export function useInbox<Item>(
  inbox: Inbox<Item>,
  ready: boolean,
  follow: (item: Item, navigation: LinkNavigation) => void,
) {
  const navigation = useAppNavigation();
  // After a restart for another language the app must not follow what once launched it.
  const revoked = useAppSelector(({ appParam }) => appParam.revokeItalLink);
  const [withLaunching] = useState(!revoked);
  useEffect(() => inbox.askForLaunching(withLaunching), [inbox, withLaunching]);

  const onItem = useEffectEvent((arrival: Arrival<Item>) => {
    closeActionSheet();
    // The next user hasn't opened it.
    const isSameSession = sameSession();
    const isWanted = () => isSameSession() && arrival.isNewest();
    const waitAgain = () => isWanted() && inbox.waitAgain(arrival);
    follow(arrival.item, { ...linkNavigation(navigation, isWanted), waitAgain });
  });
  useEffect(() => {
    if (!ready) return;
    let stop: (() => void) | undefined;
    // The screens mount in this same commit, and can be navigated to only after it.
    const timer = setTimeout(() => {
      stop = inbox.follow((arrival) => onItem(arrival));
    });
    return () => {
      clearTimeout(timer);
      stop?.();
    };
  }, [inbox, ready]);
}
