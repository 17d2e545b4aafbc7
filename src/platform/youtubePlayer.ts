import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { outsideAddress } from '@/platform/config';

/**
 * The embedded player tells the page around it what it does, once that has said that it listens. So the site's own
 * script never has to run beside the app, where it could read the sign-in tokens.
 */

const states = { 0: 'ended', 1: 'playing', 2: 'paused' } as const;

export interface YouTubeProps {
  videoId: string;
  onChangeState: (state: (typeof states)[keyof typeof states]) => void;
}

export const playerAddress = (videoId: string) =>
  `${outsideAddress('VIDEO_HOST')}/embed/${encodeURIComponent(videoId)}?enablejsapi=1&playsinline=1&rel=0`;

const toPlayer = (message: object) => JSON.stringify({ ...message, id: 1, channel: 'widget' });

export const LISTENING = toPlayer({ event: 'listening' });

const PAUSE = toPlayer({ event: 'command', func: 'pauseVideo', args: [] });

/** The player may still be starting when its frame has loaded: it is told this often, in ms, until it answers. */
export const CALL_EVERY = 250;

function stateIn(message: unknown) {
  try {
    const { info } = JSON.parse(String(message)) as { info?: { playerState?: keyof typeof states } };
    return info?.playerState === undefined ? undefined : states[info.playerState];
  } catch {
    return undefined;
  }
}

/** Gives the function that takes the player's messages. They repeat its state; only a change is passed on. */
export function usePlayerMessages(onChangeState: YouTubeProps['onChangeState']) {
  const last = useRef<string>(undefined);
  return (message: unknown) => {
    const state = stateIn(message);
    if (!state || state === last.current) return;
    last.current = state;
    onChangeState(state);
  };
}

/** Under another screen a video would be heard on. It waits there until the user starts it again. */
export function usePauseWhenCovered(send: (pause: string) => void) {
  const isInView = useIsFocused();
  const pause = useEffectEvent(() => send(PAUSE));
  useEffect(() => {
    if (!isInView) pause();
  }, [isInView]);
}
