import type { RecordKey } from '@/store/entities/tables';
import { useAppSelector } from '@/store/hooks';

/** The summaries of a list of partners, in its order. */
export function useRoomInfos(userIds: readonly RecordKey[]) {
  const records = useAppSelector(({ entities }) => entities.dmRoomInfos);
  return userIds.flatMap((id) => records[id] ?? []);
}
