import { SearchLineIcon } from '@/components/icons';
import { usePaging } from '@/components/lists/usePaging';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { MatchUserCard } from '@/screens/share/Matching/MatchUserCard';
import { EmptyView } from '@/screens/share/parts/EmptyView';
import { UserCards } from '@/screens/share/parts/UserCards';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchMatches } from '@/store/matching/thunks';
import { createStyle } from '@/theme/theme';

/** The result, whose first page a poll has brought. */
export const MatchList = () => {
  const dispatch = useAppDispatch();
  const list = useAppSelector(({ matching }) => matching);
  const paging = usePaging({ list, startsLoaded: true, load: (page) => dispatch(fetchMatches(page)) });
  if (list.recordIds.length === 0) return <MatchEmpty />;
  return (
    <UserCards
      table="matchingUsers"
      ids={list.recordIds}
      paging={paging}
      header={<MatchTitle />}
      renderCard={(item) => <MatchUserCard item={item} />}
    />
  );
};

const MatchTitle = () => (
  <RowColumn style={styles.heading}>
    <Picture decorative source={require('@/assets/images/leaf_left.svg')} style={styles.leaf} />
    <Text role="heading" color="CORAL_400" style={styles.title}>
      {Translator.t('share.matching.result')}
    </Text>
    <Picture decorative source={require('@/assets/images/leaf_right.svg')} style={styles.leaf} />
  </RowColumn>
);

const MatchEmpty = () => {
  const navigation = useAppNavigation();
  const onPressSwipe = () => {
    logEvent('click_swipe');
    navigation.navigate('app/home', { screen: 'app/home/main' });
  };
  return (
    <EmptyView
      Icon={SearchLineIcon}
      title="share.matching.emptyTitle"
      text="share.matching.emptyText"
      button={{ text: Translator.t('share.matching.swipe'), onClick: onPressSwipe }}
    />
  );
};

const styles = createStyle({
  heading: { justifyContent: 'center', gap: 12, paddingVertical: 20 },
  title: { fontSize: 16, fontWeight: 'bold' },
  leaf: { width: 10, height: 27 },
});
