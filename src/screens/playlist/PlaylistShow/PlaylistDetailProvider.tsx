import { createContext, useContext } from 'react';
import type { PlaylistRecord } from '@/api/operations/playlist';
import type { PlaylistEntry } from '@/store/playlist/records';

interface PlaylistDetail {
  playlist?: PlaylistRecord;
  /** The spots loaded so far. */
  items: PlaylistEntry[];
  hasNext: boolean;
  /** The number of all its spots; 0 until the backend has told it. */
  itemsCount: number;
}

/** What the sections of the playlist's page share. */
export const PlaylistDetailProvider = createContext<PlaylistDetail>({ items: [], hasNext: false, itemsCount: 0 });

export const usePlaylistDetail = () => useContext(PlaylistDetailProvider);
