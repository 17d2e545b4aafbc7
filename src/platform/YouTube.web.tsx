import { useEffect, useEffectEvent, useRef } from 'react';

import { sandboxOf } from '@/platform/frameSandbox';
import {
  CALL_EVERY,
  LISTENING,
  playerAddress,
  usePauseWhenCovered,
  usePlayerMessages,
  type YouTubeProps,
} from '@/platform/youtubePlayer';

export const YouTube = ({ videoId, onChangeState }: YouTubeProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(usePlayerMessages(onChangeState));
  usePauseWhenCovered((pause) => frame.current?.contentWindow?.postMessage(pause, '*'));

  useEffect(() => {
    const calling = setInterval(() => frame.current?.contentWindow?.postMessage(LISTENING, '*'), CALL_EVERY);
    const onMessage = ({ source, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow) return;
      clearInterval(calling);
      hear(data);
    };
    addEventListener('message', onMessage);
    return () => {
      clearInterval(calling);
      removeEventListener('message', onMessage);
    };
  }, [videoId]);

  const address = new URL(playerAddress(videoId), location.href);
  return (
    <iframe
      ref={frame}
      title="YouTube"
      src={address.href}
      sandbox={sandboxOf(address, false)}
      allow="fullscreen; encrypted-media"
      style={{ flex: 1, width: '100%', minHeight: 0, border: 0 }}
    />
  );
};
