import { useEffect, useState } from 'react';

import { Marker } from '@/platform/AppMap';
import type { MarkerProps } from '@/platform/AppMap.types';

/** In ms. Long enough for a first layout or a new label. */
const REDRAWN_FOR = 100;

/**
 * react-native-maps draws a marker's content into a picture at every frame while `tracksViewChanges` is on. That is
 * costly, so it ends soon after a change.
 */
export const BaseMarker = (props: MarkerProps) => {
  const [tracking, setTracking] = useState(true);
  const [drawn, setDrawn] = useState(props);
  if (drawn !== props) {
    setDrawn(props);
    setTracking(true);
  }

  useEffect(() => {
    if (!tracking) return;
    const timer = setTimeout(() => setTracking(false), REDRAWN_FOR);
    return () => clearTimeout(timer);
  }, [tracking]);

  return <Marker {...props} tracksViewChanges={tracking} />;
};
