import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { logEvent } from '@/platform/analytics';

const SEEN_AFTER = 500;

/** Tells analytics of an empty result that stayed long enough to be seen. */
export const NotFoundEvent = () => {
  const { name: screen } = useRoute();
  useEffect(() => {
    const timer = setTimeout(() => logEvent('apper', { name: 'notfound', screen }), SEEN_AFTER);
    return () => clearTimeout(timer);
  }, [screen]);
  return null;
};
