import { useRoute } from '@react-navigation/native';
import { logEvent, type EventParams } from '@/platform/analytics';

/** Gives a function that logs the press of a control, by its name, as "click_item" of the screen that shows it. */
export function useClickLog() {
  const { name: screen } = useRoute();
  return (name: string, params?: EventParams) => logEvent('click_item', { screen, name, ...params });
}
