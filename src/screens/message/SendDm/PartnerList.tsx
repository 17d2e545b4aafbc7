import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { CheckCircleIcon, CheckCircleLineIcon, SearchLineIcon } from '@/components/icons';
import { PagedList } from '@/components/lists/PagedList';
import { usePaging } from '@/components/lists/usePaging';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { Explanation } from '@/screens/message/parts/Explanation';
import { partnerKey, PartnerRow } from '@/screens/message/parts/PartnerRow';
import type { DmRoomInfo } from '@/store/dmRoomInfos/records';
import { useRoomInfos } from '@/store/dmRoomInfos/useRoomInfos';
import { withExistence } from '@/store/dmRooms/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/ui/sendDmModal/slice';
import { search } from '@/store/ui/sendDmModal/thunks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

const SEARCH_WAIT = 500;

/** Searches a while after the sheet has opened or the typing has paused, and never once the sheet is closing. */
export function usePartnerSearch(visible: boolean) {
  const dispatch = useAppDispatch();
  const list = useAppSelector(({ ui }) => ui.sendDmModal);
  const { searchText } = list;

  const [searched, setSearched] = useState<string>();
  if (!visible && searched !== undefined) setSearched(undefined);
  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(() => setSearched(searchText), SEARCH_WAIT);
    return () => clearTimeout(timer);
  }, [visible, searchText]);

  // Whether there is anybody to write to is asked once per opening, not with each search.
  const knowsExistence = useRef(false);
  useEffect(() => {
    knowsExistence.current = false;
  }, [visible]);

  async function load(page: number) {
    const found = search(page, searched ?? '');
    if (knowsExistence.current) return dispatch(found);
    knowsExistence.current = await dispatch(withExistence(found));
    return knowsExistence.current;
  }

  const paging = usePaging({ list, load, enabled: searched !== undefined, reloadOn: searched });
  // Until the first search the list is that of the last time, and its end or its emptiness mean nothing.
  const waiting = { loading: true, failed: false, hasNext: false, loadMore() {} };
  return { recordIds: list.recordIds, paging: searched === undefined ? { ...paging, ...waiting } : paging };
}

export const PartnerList = ({ recordIds, paging }: ReturnType<typeof usePartnerSearch>) => {
  const hasRooms = useAppSelector(({ dmRooms }) => dmRooms.hasRooms);
  return (
    <PagedList
      paging={paging}
      items={useRoomInfos(recordIds)}
      keyOf={partnerKey}
      renderItem={(info) => <UserCard info={info} />}
      empty={hasRooms ? <BGNotFound /> : <BGNoRooms />}
      keyboardDismissMode="on-drag"
    />
  );
};

const UserCard = ({ info }: { info: DmRoomInfo }) => {
  const dispatch = useAppDispatch();
  const id = String(info.userId);
  const checked = useAppSelector(({ ui }) => ui.sendDmModal.selectedIds.includes(id));
  return (
    <PartnerRow
      role="checkbox"
      selected={checked}
      info={info}
      right={checked ? <CheckCircleIcon style={styles.checked} /> : <CheckCircleLineIcon style={styles.unchecked} />}
      onPress={() => dispatch(checked ? actions.deselectUser(id) : actions.selectUser(id))}
    />
  );
};

const BGNotFound = () => (
  <View style={[styles.empty, styles.notFound]}>
    <SearchLineIcon style={styles.searchIcon} />
    <Text type="Sys/Headline2(2nd)" color="GREY_900">
      {Translator.t('general.text.noMatchesFound')}
    </Text>
  </View>
);

const BGNoRooms = () => (
  <Explanation
    title="spot.sendDm.noAvailableToSendYou"
    picture="mutualFollowing"
    text="share.dm.youCanMessage"
    style={styles.empty}
  />
);

const styles = createStyle({
  checked: { width: 28, color: Color.CORAL_400 },
  unchecked: { width: 28, color: Color.GREY_400 },
  empty: { paddingTop: 56 },
  notFound: { alignItems: 'center', gap: 16 },
  searchIcon: { width: 32, color: Color.GREY_700 },
});
