import type { PlaylistRecord } from '@/api/operations/playlist';

let pinCount = 0;
const lastPins = new Map<number, { number: number; pinned: boolean }>();

export function notePin(id: number, pinned: boolean) {
  pinCount += 1;
  lastPins.set(id, { number: pinCount, pinned });
}

/**
 * Call it before asking for playlists, and put those of the reply through the function that it gives: a pin that has
 * ended meanwhile is newer than they are.
 */
export function keepLaterPins() {
  const before = pinCount;
  return (playlist: PlaylistRecord) => {
    const pin = lastPins.get(playlist.id);
    return pin && pin.number > before ? { ...playlist, pinned: pin.pinned } : playlist;
  };
}
