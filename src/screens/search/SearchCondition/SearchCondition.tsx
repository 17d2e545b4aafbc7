import { useRoute } from '@react-navigation/native';
import { useDeferredValue, useEffect, useState } from 'react';
import { TabFrame } from '@/components/lists/TabFrame';
import { Page } from '@/components/page/Page';
import { logEvent } from '@/platform/analytics';
import { SearchConditionTabBar, type SearchTab } from '@/screens/search/SearchCondition/SearchConditionTabBar';
import { Shortcuts } from '@/screens/search/SearchCondition/Shortcuts';
import { SpotSearchBox } from '@/screens/search/SearchCondition/SpotSearchBox';
import { SpotsTab } from '@/screens/search/SearchCondition/SpotsTab';
import { PlaylistsTab } from '@/screens/search/shared/PlaylistsTab';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectSearchText } from '@/store/ui/searchSuggest/selectors';
import { actions } from '@/store/ui/searchSuggest/slice';

/** The search box: with suggestions once there is a text, before that with shortcuts and the history. */
export const SearchCondition = () => {
  const { hasText, tab, onTabChange } = useInjection();
  return (
    <Page header={<SpotSearchBox routeKey={tab} />}>
      {hasText ? (
        <TabFrame<SearchTab>
          tabs={[
            { name: 'spots', content: <SpotsTab /> },
            { name: 'playlists', content: <PlaylistsTab /> },
          ]}
          renderBar={(bar) => <SearchConditionTabBar {...bar} />}
          onTabChange={onTabChange}
        />
      ) : (
        <Shortcuts />
      )}
    </Page>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const { name: screen } = useRoute();
  const hasText = useDeferredValue(useAppSelector((state) => selectSearchText(state) !== ''));
  const [tab, setTab] = useState<SearchTab>('spots');
  // Without a text the tabs are hidden. The next text opens them on "spots" again.
  if (!hasText && tab !== 'spots') setTab('spots');

  useEffect(() => () => void dispatch(actions.setSuggestSearchText('')), [dispatch]);

  return {
    hasText,
    tab,
    onTabChange(name: SearchTab) {
      logEvent('tab_change', { tab: name, screen });
      setTab(name);
    },
  };
};
