import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedList } from '@/components/lists/PagedList';
import { BookmarkCard, type BookmarkCardProps } from '@/screens/playlist/shared/BookmarkCard';
import { selectPlaylists } from '@/screens/playlist/shared/playlistCardItem';
import type { RecordKey } from '@/store/entities/tables';
import { useAppSelector } from '@/store/hooks';

type Props = Omit<ComponentProps<typeof PagedList>, 'items' | 'keyOf' | 'renderItem'> & {
  ids: readonly RecordKey[];
  /** The props that every card gets. */
  card: Omit<BookmarkCardProps, 'item'>;
};

/** Playlists in two columns, for a ground of GREY_100. */
export const PlaylistGrid = ({ ids, card, ...list }: Props) => (
  <PagedList
    columns={2}
    gap={8}
    inset={8}
    footer={<View style={styles.foot} />}
    {...list}
    items={useAppSelector((state) => selectPlaylists(state, ids))}
    keyOf={({ playlistId }) => playlistId}
    renderItem={(item) => <BookmarkCard item={item} {...card} />}
  />
);

const styles = StyleSheet.create({ foot: { height: 80 } });
