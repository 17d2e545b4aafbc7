import { useEffect, useRef, type ReactNode } from 'react';
import { View, type ViewInstance } from 'react-native';
import { useWalkthrough } from '@/components/walkthrough/WalkthroughProvider';

type Props = {
  name: string;
  order: number;
  text: string;
  active?: boolean;
  children: ReactNode;
};

/** A control that the walkthrough can explain. */
export const DiscoverStep = ({ name, order, text, active = true, children }: Props) => {
  const { registerStep, unregisterStep } = useWalkthrough();
  const target = useRef<ViewInstance>(null);
  useEffect(() => {
    if (!active) return;
    registerStep({ name, order, text, measure: () => measure(() => target.current) });
    return () => unregisterStep(name);
  }, [active, name, order, text, registerStep, unregisterStep]);
  return <View ref={target}>{children}</View>;
};

/** Tries again at each frame until the view is there. */
const measure = (find: () => ViewInstance | null) =>
  new Promise<{ x: number; y: number; width: number; height: number }>((resolve) => {
    const attempt = () => {
      const view = find();
      if (view) view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
      else requestAnimationFrame(attempt);
    };
    attempt();
  });
