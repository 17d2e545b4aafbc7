import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones have no wheel. */
export function useSidewaysWheel(_frame: RefObject<View | null>, _onTurn: (step: 'prev' | 'next') => void) {}
