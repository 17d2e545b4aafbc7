import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { logEvent } from '@/platform/analytics';

const EVENTS = {
  'velora/bus-ticket': 'click_bus_ticket',
  'velora/bus-guide': 'click_bus_guide',
  'velora/map': 'click_bus_route',
  'velora/brisqa': 'click_brisqa',
};

/** Each of the island's pages has one event, whichever button leads there. */
export function useOpenIslandPage() {
  const { navigate } = useAppNavigation();
  return (screen: keyof typeof EVENTS) => {
    logEvent(EVENTS[screen]);
    navigate('common', { screen });
  };
}
