import type { RecordKey } from '@/store/entities/tables';
import { useAppSelector } from '@/store/hooks';
import type { LightSpotTable } from '@/store/savedSpots/savedList';

/** The records of a list, in its order. */
export function useLightSpots(keys: readonly RecordKey[], table: LightSpotTable = 'lightSpots') {
  const records = useAppSelector(({ entities }) => entities[table]);
  return keys.flatMap((key) => records[key] ?? []);
}
