/*
 * Shows a row of chips, first the one for creators and then one for each playlist tag in the
 * store. The tags are fetched when the row mounts, and a failed fetch is handed to tryAgain.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { logEvent } from '@/platform/analytics';
import { tryAgain } from '@/platform/tryAgain';
import { Chip } from '@/screens/search/shared/Chip';
import { CreatorChip } from '@/screens/search/shared/CreatorChip';
import { fetchHomeTags } from '@/store/home/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions as playlistSearch } from '@/store/playlists/searchResult/slice';
import { inTime } from '@/utils/inTime';

/** Playlists by creator and by tag. */
export const TaggedPlaylistsButtons = () => {
  const { items, onPressTag } = useInjection();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      <CreatorChip style={styles.chip} />
      {items.map(({ id, name }) => (
        <Chip key={id} label={name} style={styles.chip} onPress={() => onPressTag(id, name)} />
      ))}
    </ScrollView>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const tags = useAppSelector(({ home }) => home.playlistTags.tags);
  const [hasFailed, setFailed] = useState(false);
  // A rejection and a false result both count as failed. As an effect event it can be called from
  // the effects without being one of their dependencies.
  const load = useEffectEvent(async () => setFailed(!(await inTime(dispatch(fetchHomeTags())).catch(() => false))));
  useEffect(() => void load(), []);
  // Starts when hasFailed turns true, and what tryAgain returns serves as the cleanup once a load
  // succeeds or the row unmounts.
  useEffect(() => (hasFailed ? tryAgain(() => load()) : undefined), [hasFailed]);
  return {
    items: tags.map(({ id, name }) => ({ id, name: `#${name}` })),
    onPressTag(id: number, name: string) {
      // The name already has its '#', so the tag 'cafe' is logged and prepared as '#cafe'.
      logEvent('click_tagged_playlists', { id, title: name });
      // Prepared before navigating, so the result screen finds the tag in the store.
      dispatch(playlistSearch.prepareTagSearch({ tagId: id, tagName: name }));
      navigation.navigate('app/search/playlists/result');
    },
  };
};

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 8 },
  chip: { minHeight: 32 },
});
