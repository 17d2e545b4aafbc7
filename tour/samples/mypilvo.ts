import type { MypilvoParams } from '@/navigation/routes/mypilvo';
import type { Samples } from './sample';

export const mypilvoSamples: Samples<MypilvoParams> = {
  'app/mypilvo/filter-main': null,
  'app/mypilvo/filter-region-group': null,
  'app/mypilvo/filter-area': null,
  'app/mypilvo/folders': null,
  'app/mypilvo/folders/show': null,
  'app/mypilvo/folders/show/filter-main': null,
  'app/mypilvo/folders/show/filter-region-group': null,
  'app/mypilvo/folders/show/filter-area': null,
};
