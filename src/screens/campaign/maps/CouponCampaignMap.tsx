/*
 * Shows the shops of one coupon campaign on a map with a strip of cards. Mounting starts a single
 * fetch; the answer lands in the store, from where the ids are matched with the shared table of
 * map items and passed to the common places page. Selection lives in the same slice of the store.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { regionAround } from '@/components/map/MapArea';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import type { AppMapHandle } from '@/platform/AppMap.types';
import { PlacesMapPage } from '@/screens/campaign/maps/PlacesMapPage';
import { useMapSearch } from '@/screens/campaign/maps/useMapSearch';
import { FeatureMapHeader } from '@/screens/map/shared/FeatureMapHeader';
import { useCardMove } from '@/screens/map/shared/useCardMove';
import { mapActions } from '@/store/couponCampaign/slice';
import { fetchMapItems } from '@/store/couponCampaign/thunks';
import { CouponCampaign } from '@/store/enums';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Coordinates } from '@/utils/coordinates';

const DUNMERE = { latitude: 35.668, longitude: 139.77 };

/**
 * Title and starting point by campaign. A campaign without an entry still gets a map, with a blank
 * title and the Tokyo centre.
 */
const CAMPAIGNS: Record<number, { title: string; centre: Coordinates }> = {
  [CouponCampaign.dunmere]: { title: '【東京・ダンミア】ダンミークーポン対象店', centre: DUNMERE },
  [CouponCampaign.belmor2023]: {
    title: '【ベルモア通り】キャンペーン対象店舗',
    centre: { latitude: 34.65152284219011, longitude: 135.58447291633033 },
  },
};

/** All shops of a campaign. Another campaign gets a new map, which starts in its own city. */
export const CouponCampaignMap = () => {
  const { campaignId } = useAppRoute<'campaign/map'>().params;
  // The key forces a remount when the id changes, which restarts the fetch and applies the new
  // initial region.
  return <ShopsMap key={campaignId} campaignId={campaignId} />;
};

const ShopsMap = ({ campaignId }: { campaignId: number }) => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const mapRef = useRef<AppMapHandle>(null);
  const { moveTo } = useCardMove(mapRef);
  const { title, centre } = CAMPAIGNS[campaignId] ?? { title: ' ', centre: DUNMERE };

  const held = useAppSelector((state) => state.couponCampaign.map);
  const table = useAppSelector(({ entities }) => entities.mapItems);
  // The store holds one campaign's result at a time. Until its id matches, the list stays empty,
  // so another campaign's shops never show under this title. An id without a record in the table
  // is dropped by `flatMap` and leaves no gap.
  const places = held.campaignId === campaignId ? held.recordIds.flatMap((key) => table[key] ?? []) : [];

  const { isAnswered, follow } = useMapSearch(places.length > 0);
  // An effect event may read the current props without being a dependency, so the effect below can
  // run just once for each mount.
  const load = useEffectEvent(() => void follow(dispatch(fetchMapItems(campaignId))));
  useEffect(() => load(), []);

  // Marker and card open the same spot, but only the card passes `mapPressBehavior: 'back'`.
  return (
    <PlacesMapPage
      header={<FeatureMapHeader withoutHint unlogged title={title} />}
      mapRef={mapRef}
      moveTo={moveTo}
      map={{ initialRegion: regionAround(centre, 0.014), clusteringEnabled: false }}
      places={places}
      selectedKey={held.selectedKey}
      isAnswered={isAnswered}
      onSelect={(key) => dispatch(mapActions.setSelectedKey(key))}
      onOpenMarker={({ id }) => navigate('spot/main', { spotId: id })}
      onOpenCard={({ id }) => navigate('spot/main', { spotId: id, mapPressBehavior: 'back' })}
    />
  );
};
