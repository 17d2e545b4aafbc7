import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** On phones the wheel's own scroll view does it all. */
export function useWheelScrolling(_frame: RefObject<ViewInstance | null>, _index: number, _entryHeight: number) {}
