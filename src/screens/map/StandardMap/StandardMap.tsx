/*
 * Puts the map tab together from the filter row, the strip of cards and the map. The parts work on
 * each other through two refs: mapRef lets the row and the strip move the camera, and headerRef
 * lets the map bring a card into view.
 */
import { useRef } from 'react';
import { useTabWake } from '@/components/navigation/useTabWake';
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
  // The row and the strip are drawn without waiting for this, so they must cope with
  // mapRef.current being null.
  const enabled = useTabWake(mapRules.drawsTabAfter).isAwake;
  return (
    <Page header={<MapFilterControlButtons mapRef={mapRef} />} style={{ overflow: 'hidden' }}>
      <StandardMapThumbList ref={headerRef} mapRef={mapRef} />
      {enabled && <StandardMapContainer mapRef={mapRef} headerRef={headerRef} />}
    </Page>
  );
};
