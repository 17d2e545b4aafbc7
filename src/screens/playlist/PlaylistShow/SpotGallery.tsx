import type { ReactNode } from 'react';
import { PagedList } from '@/components/lists/PagedList';
import { useHere } from '@/components/lists/useHere';
import type { Paging } from '@/components/lists/usePaging';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { logEvent } from '@/platform/analytics';
import { usePlaylistDetail } from '@/screens/playlist/PlaylistShow/PlaylistDetailProvider';
import { PlaylistSpotCard } from '@/screens/playlist/PlaylistShow/PlaylistSpotCard';
import type { PlaylistEntry } from '@/store/playlist/records';
import { useAppSize } from '@/theme/useAppSize';

/** Beside the cards, and beside the media above them. */
export const SIDE = 15;
/** How near the page's end the next spots are asked for. */
const NEAR_END = 50;

type Props = { paging: Paging; header: ReactNode; footer: ReactNode };

/** The spots in two columns. The other sections are its header and footer, so that only the cards in view exist. */
export const SpotGallery = (props: Props) => {
  const { height } = useAppSize();
  const { items, onPressItem } = useInjection();
  const here = useHere(props.paging.loading);
  return (
    <PagedList
      {...props}
      items={items}
      keyOf={({ key }) => key}
      renderItem={(item) => <PlaylistSpotCard item={item} currentLocation={here} onClick={onPressItem} />}
      columns={2}
      gap={13}
      rowGap={12}
      inset={SIDE}
      placeholder={null}
      refreshable={false}
      onEndReachedThreshold={NEAR_END / height}
    />
  );
};

const useInjection = () => {
  const navigation = useAppNavigation();
  const { name: screen, params } = useAppRoute<'playlists/show'>();
  const { playlistId } = params;
  const { playlist, items } = usePlaylistDetail();
  function onPressItem({ id, isIgspot }: PlaylistEntry) {
    logEvent('click_pl_spot', { playlist_id: playlistId, spot_id: id, screen });
    if (isIgspot) navigation.navigate('igspot/main', { igspotId: id });
    else navigation.navigate('spot/main', { spotId: id });
  }

  return {
    items: playlist ? items : [],
    onPressItem,
  };
};
