import type { MessageParams } from '@/navigation/routes/message';
import type { Samples } from './sample';

export const messageSamples: Samples<MessageParams> = {
  'direct-message/room': null,
  'direct-message/select-spot/main': null,
  'direct-message/select-spot/filter-main': null,
  'direct-message/select-spot/filter-region-group': null,
  'direct-message/select-spot/filter-area': null,
  'direct-message/map': null,
};
