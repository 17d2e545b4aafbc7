import type { AnimationObject } from 'lottie-react-native';

export type LottiePaneProps = { source: AnimationObject; size: number };
