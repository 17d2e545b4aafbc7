import { createNavigationContainerRef } from '@react-navigation/native';
import type { AppParams } from '@/navigation/stacks';

export const container = createNavigationContainerRef<AppParams>();

/** Where a new start of all screens takes nothing from the user: they have typed nothing yet, and lose no place. */
const entrances: (keyof AppParams)[] = ['auth/main', 'app/home/main'];

export const isAtEntrance = () => {
  const route = container.isReady() ? container.getCurrentRoute() : undefined;
  return !route || entrances.includes(route.name);
};
