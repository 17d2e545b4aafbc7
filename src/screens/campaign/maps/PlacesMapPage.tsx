/*
 * Joins a map and a strip of cards into one page over the same places. It fetches nothing and
 * holds no selection: the screen around it passes both in and hears of taps through callbacks.
 * What links the two halves is `key`, by which a tap on either finds its counterpart in the other.
 */
import { useRef, type ComponentProps, type ReactNode } from 'react';

import { moveToCurrentLocation } from '@/components/map/MapArea';
import { Page } from '@/components/page/Page';
import type { MapRef } from '@/screens/map/shared/ClusteredMapView';
import { FeatureMapView } from '@/screens/map/shared/FeatureMapView';
import { toThumbItem, type MapThumbItem } from '@/screens/map/shared/MapThumbCard';
import { MapThumbList, type MapThumbListHandle } from '@/screens/map/shared/MapThumbList';
import { openRouteTo } from '@/screens/map/shared/openRouteTo';
import { toMarkerItem } from '@/screens/map/shared/SpotMapMarker';
import { useOwnMarks } from '@/screens/map/shared/useOwnMarks';
import type { MapItem } from '@/store/ui/map/records';
import type { Coordinates } from '@/utils/coordinates';

/**
 * The fields that markers and cards have in common, so either can be passed to the open handlers.
 */
type Place = Pick<MapItem, 'id' | 'key' | 'type'>;

type Props = {
  header: ReactNode;
  mapRef: MapRef;
  /** For a card's tap. */
  moveTo: (place: Coordinates) => void;
  /**
   * Extra settings for the map. They are spread first, so the page's own handlers and items win
   * over the same names in here.
   */
  map: Partial<ComponentProps<typeof FeatureMapView>>;
  places: MapItem[];
  selectedKey?: string;
  /** The places are an answer, so that none means that there are none. */
  isAnswered: boolean;
  rating?: 'gmRating';
  onSelect: (key: string) => void;
  onOpenMarker: (place: Place) => void;
  onOpenCard: (place: Place) => void;
};

/** Places as markers and as a strip of cards. A first tap selects one and brings its twin into view; a second opens it. */
export const PlacesMapPage = ({ mapRef, places, selectedKey, onSelect, onOpenMarker, onOpenCard, ...props }: Props) => {
  const strip = useRef<MapThumbListHandle>(null);
  const markers = useOwnMarks(places.map(toMarkerItem));

  // With A selected, a tap on B selects B and scrolls the strip to it; only another tap on B opens
  // it.
  const onPressMarker = (place: Place) => {
    if (place.key === selectedKey) return onOpenMarker(place);
    onSelect(place.key);
    strip.current?.moveToItem(place.key);
  };
  // The mirror of the marker's tap: the strip is already under the finger, so it is the map that
  // moves.
  const onPressCard = (card: MapThumbItem) => {
    if (card.key === selectedKey) return onOpenCard(card);
    onSelect(card.key);
    props.moveTo(card);
  };

  // The route button looks up the selected place among the current ones, so `openRouteTo` receives
  // undefined when none is selected or the selected one has gone from the list.
  return (
    <Page safe="none" header={props.header}>
      <MapThumbList
        ref={strip}
        items={places.map((place) => toThumbItem(place, props.rating))}
        selectedKey={selectedKey}
        foundNothing={props.isAnswered}
        onPressItem={onPressCard}
      />
      <FeatureMapView
        {...props.map}
        hasSafeBottom
        isRouteAlwaysOn
        mapRef={mapRef}
        items={markers}
        selectedKey={selectedKey}
        onPressMarker={onPressMarker}
        onPressCurrentLocation={() => moveToCurrentLocation(mapRef)}
        onPressRoute={() => openRouteTo(places.find(({ key }) => key === selectedKey))}
      />
    </Page>
  );
};
