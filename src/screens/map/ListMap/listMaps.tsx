import { ESearchFilterType } from '@/api/enums';
import { regionAround } from '@/components/map/MapArea';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { ListMap } from '@/screens/map/ListMap/ListMap';
import { useAppSelector } from '@/store/hooks';
import { selectPlaylist } from '@/store/playlist/selectors';
import { searchEasyMapMarkersById, searchMarkersByBBox, searchMarkersById } from '@/store/ui/map/thunks';
import { OPENING_SPAN, TOKYO_STATION } from '@/utils/mapGeometry';

export const PlaylistMap = () => {
  const { playlistId, searchType } = useAppRoute<'playlist/map'>().params;
  const title = useAppSelector((state) => selectPlaylist(state, playlistId)?.title);
  const isBatch = searchType === 'batch';
  return (
    <ListMap
      key={playlistId}
      name="playlist"
      title={title ? Translator.t('matome.map.title', { name: title }) : ''}
      initialRegion={regionAround(TOKYO_STATION, 1)}
      rating="gmRating"
      loadAll={() => (isBatch ? searchMarkersById : searchEasyMapMarkersById)(playlistId)}
      searchBox={isBatch ? undefined : (adds) => searchMarkersByBBox.playlist(playlistId, adds)}
    />
  );
};

const savedLists = {
  pilvo: {
    rating: 'gmRating',
    own: 'mypilvo.likeMap.title',
    others: 'share.map.displayingPilvo',
    matched: 'share.map.displayingMatchedPilvo',
  },
  visited: {
    rating: 'reviewRating',
    own: 'mypilvo.visitedMap.title',
    others: 'share.map.displayingVisited',
    matched: 'share.map.displayingMatchedVisited',
  },
} as const;

/** Both open on the first place of the list that the user was looking at. */
function useSavedList(name: 'mypilvo' | 'userPage') {
  const { params } = useAppRoute<'mypilvo/map' | 'user-page/map'>();
  const isWanted = useAppSelector(({ ui }) => ui.map[name].filterType === ESearchFilterType.Pilvo);
  const { rating, ...titles } = savedLists[isWanted ? 'pilvo' : 'visited'];
  const initialRegion = regionAround(params?.initialRegion ?? TOKYO_STATION, OPENING_SPAN);
  return { titles, list: { name, rating, initialRegion, searchBox: searchMarkersByBBox[name] } };
}

export const MyPilvoMap = () => {
  const { titles, list } = useSavedList('mypilvo');
  return <ListMap {...list} title={Translator.t(titles.own)} />;
};

export const UserPageMap = () => {
  const { titles, list } = useSavedList('userPage');
  const userName = useAppSelector(({ ui }) => ui.map.userPage.userName);
  const isMatched = useAppSelector(({ ui }) => ui.map.userPage.isMatched);
  const title = isMatched
    ? Translator.t(titles.matched)
    : Translator.t(titles.others, { display_name: userName || '---' });
  return <ListMap {...list} title={title} isShowOthersEv={!isMatched} />;
};
