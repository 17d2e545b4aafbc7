import { Translator } from '@/i18n/Translator';
import type { RegionGroupKey } from '@/store/playlists/searchResult/slice';
import type { RootState } from '@/store/rootReducer';

/** As titles have them, in Japanese whatever the language. */
export const regionGroupNames: Record<RegionGroupKey, string> = {
  hokkaido_tohoku: '北海道・東北地方',
  kanto: '関東地方',
  chubu: '中部地方',
  kinki: '近畿地方',
  chugoku: '中国地方',
  shikoku: '四国地方',
  kyushu: '九州地方・沖縄',
  korea: '韓国',
  taiwan: '台湾',
  hawaii: 'ハワイ',
};

export const selectPlaylistSearch = (state: RootState) => state.playlists.searchResult;

/** The title that the search began with; once a filter has been saved, its conditions. */
export function selectPlaylistSearchTitle(state: RootState) {
  const { title, regionGroup, tagId, tagName, name, regionId, areaLabels, genreIds } = selectPlaylistSearch(state);
  const { regions, genres } = state.entities;
  const parts = [
    regionGroup && regionGroupNames[regionGroup],
    tagId && tagName,
    name,
    ...(regionId ? [regions[regionId]?.name] : areaLabels),
    ...genreIds.map((id) => genres[id]?.name),
  ];
  return title || parts.filter(Boolean).join(',') || Translator.t('general.term.all');
}
