import { Translator } from '@/i18n/Translator';
import type { RegionGroup } from '@/navigation/routes/route';
import { getRegionName } from '@/utils/regions';

/** Members by region id, in the order shown. Analytics knows the Kansai group as "kiinki". */
const groups = [
  { id: 'hokkaido_tohoku', name: 'general.region_groups.hokkaido_tohoku', members: [2, 3, 4, 5, 6, 7, 8] },
  { id: 'kanto', name: 'general.region_groups.kanto', members: [9, 10, 11, 12, 13, 1, 14] },
  { id: 'chubu', name: 'general.region_groups.chubu', members: [16, 15, 17, 18, 19, 20, 21, 22, 23] },
  { id: 'kiinki', name: 'general.region_groups.kinki', members: [24, 25, 26, 27, 28, 29, 30] },
  { id: 'chugoku', name: 'general.region_groups.chugoku', members: [31, 32, 33, 34, 35] },
  { id: 'shikoku', name: 'general.region_groups.shikoku', members: [36, 37, 38, 39] },
  { id: 'kyushu', name: 'general.region_groups.kyushu', members: [40, 41, 42, 43, 44, 45, 46, 47] },
  { id: 'abroad', name: 'general.region_groups.abroad', members: [48, 50, 49] },
] as const;

export const getRegionGroups = (): RegionGroup[] =>
  groups.map(({ id, name, members }) => ({
    id,
    name: Translator.t(name),
    regionsText: members.map(getRegionName).join(','),
  }));

export const getRegionIdsByGroup = (group?: RegionGroup): readonly number[] =>
  groups.find(({ id }) => id === group?.id)?.members ?? [];
