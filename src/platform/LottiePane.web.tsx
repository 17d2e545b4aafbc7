import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import type { LottiePaneProps } from '@/platform/LottiePane.types';

export const LottiePane = ({ source, size }: LottiePaneProps) => {
  const box = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const container = box.current;
    let player: AnimationItem | undefined;
    let gone = false;
    // Screens beneath the open one stay in the page, hidden. Nothing is drawn for them.
    const watcher = new IntersectionObserver((seen) =>
      seen.at(-1)?.isIntersecting ? player?.play() : player?.pause(),
    );
    // The screen doesn't wait for the player, and does without the ornament if that can't be fetched.
    loadPlayer().then(
      ({ default: lottie }) => {
        if (gone || !container) return;
        // lottie-web changes the document that it is given.
        player = lottie.loadAnimation({ container, loop: true, animationData: structuredClone(source) });
        player.setSubframe(false);
        watcher.observe(container);
      },
      () => {},
    );
    return () => {
      gone = true;
      watcher.disconnect();
      player?.destroy();
    };
  }, [source]);

  return <div ref={box} aria-hidden style={{ width: size, height: size }} />;
};

const loadPlayer = () => import('lottie-web/build/player/lottie_light');
