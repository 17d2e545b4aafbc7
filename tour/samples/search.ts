import type { SearchParams } from '@/navigation/routes/search';
import type { Samples } from './sample';

export const searchSamples: Samples<SearchParams> = {
  'app/search/filter-area': { item: { id: 'kanto', name: '関東', regionsText: '' } },
};
