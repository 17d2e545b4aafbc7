import type { UserPageParams } from '@/navigation/routes/userPage';
import type { Samples } from './sample';

export const userPageSamples: Samples<UserPageParams> = {
  'user-page': null,
  'user-page/filter-main': null,
  'user-page/filter-region-group': null,
  'user-page/filter-area': null,
};
