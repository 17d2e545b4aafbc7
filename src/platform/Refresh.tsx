import type { ComponentType } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

/** For the `refreshControl` of a list or scroll view. */
export const Refresh = RefreshControl as ComponentType<RefreshControlProps>;
