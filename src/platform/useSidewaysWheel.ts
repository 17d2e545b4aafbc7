import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Phones have no wheel. */
export function useSidewaysWheel(_frame: RefObject<ViewInstance | null>, _onTurn: (step: 'prev' | 'next') => void) {}
