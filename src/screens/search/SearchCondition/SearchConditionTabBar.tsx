import { LineTabBar } from '@/components/lists/LineTabBar';
import type { TabBarProps } from '@/components/lists/TabFrame';
import { Translator } from '@/i18n/Translator';

const labels = { spots: 'general.term.spot', playlists: 'general.term.matomeMap' } as const;
export type SearchTab = keyof typeof labels;

export const SearchConditionTabBar = (bar: TabBarProps<SearchTab>) => (
  <LineTabBar {...bar} labelOf={(name) => Translator.t(labels[name])} height={48} lineHeight={1} />
);
