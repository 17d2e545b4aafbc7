import type { UserPageParams } from '@/navigation/routes/userPage';
import type { Samples } from './sample';

const userId = 106;

export const userPageSamples: Samples<UserPageParams> = {
  'user-page': { userId },
  'user-page/filter-main': { type: 'pilvo', userId },
  'user-page/filter-region-group': { type: 'visited', userId },
  'user-page/filter-area': { type: 'visited', userId, item: { id: 'kanto', name: '関東', regionsText: '' } },
};
