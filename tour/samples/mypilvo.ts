import type { MypilvoParams } from '@/navigation/routes/mypilvo';
import type { Samples } from './sample';

const folder = { id: 1, name: 'いつか行きたい', thumbnails: [] };
const item = { id: 'kanto', name: '関東', regionsText: '' };

export const mypilvoSamples: Samples<MypilvoParams> = {
  'app/mypilvo/filter-main': { type: 'pilvo' },
  'app/mypilvo/filter-region-group': { type: 'pilvo' },
  'app/mypilvo/filter-area': { type: 'pilvo', item },
  'app/mypilvo/folders': { isEdit: true, spotIds: [100], igspotIds: [] },
  'app/mypilvo/folders/show': { folder },
  'app/mypilvo/folders/show/filter-main': { type: 'visited', folder },
  'app/mypilvo/folders/show/filter-region-group': { type: 'visited', folder },
  'app/mypilvo/folders/show/filter-area': { type: 'visited', folder, item },
};
