import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Page } from '@/components/page/Page';
import type { AppMapHandle } from '@/platform/AppMap.types';
import { mapRules } from '@/platform/mapRules';
import type { MapThumbListHandle } from '@/screens/map/shared/MapThumbList';
import { MapFilterControlButtons } from '@/screens/map/StandardMap/MapFilterControlButtons';
import { StandardMapContainer } from '@/screens/map/StandardMap/StandardMapContainer';
import { StandardMapThumbList } from '@/screens/map/StandardMap/StandardMapThumbList';

export const StandardMap = () => {
  const mapRef = useRef<AppMapHandle>(null);
  const headerRef = useRef<MapThumbListHandle>(null);
  const enabled = useIsMapWanted();
  return (
    <Page header={<MapFilterControlButtons mapRef={mapRef} />} style={{ overflow: 'hidden' }}>
      <StandardMapThumbList ref={headerRef} mapRef={mapRef} />
      {enabled && <StandardMapContainer mapRef={mapRef} headerRef={headerRef} />}
    </Page>
  );
};

/** iOS makes this tab together with the first one: its map waits until the start is over, or the tab is opened. */
function useIsMapWanted() {
  const isFocused = useIsFocused();
  const [isWanted, setWanted] = useState(false);
  if (isFocused && !isWanted) setWanted(true);

  useEffect(() => {
    const timer = setTimeout(() => setWanted(true), mapRules.drawsTabAfter);
    return () => clearTimeout(timer);
  }, []);
  return isWanted;
}
