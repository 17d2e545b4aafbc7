/*
 * Puts the result list on a page with its header and gives both the same way back.
 */
import { Page } from '@/components/page/Page';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useClickLog } from '@/components/navigation/useClickLog';
import { ResultList } from '@/screens/search/SearchResultList/ResultList';
import { SearchResultListPageHeader } from '@/screens/search/SearchResultList/SearchResultListPageHeader';

/** The spots of the search that was last prepared. */
export const SearchResultList = () => {
  const navigation = useAppNavigation();
  const logClick = useClickLog();
  // Shared by the header's back button and the message for an empty result, so both log the same
  // 'back' click before leaving.
  const onPressBack = () => {
    logClick('back');
    navigation.goBack();
  };
  return (
    <Page header={<SearchResultListPageHeader onClickBack={onPressBack} />}>
      <ResultList onPressBack={onPressBack} />
    </Page>
  );
};
