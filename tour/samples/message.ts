import type { MessageParams } from '@/navigation/routes/message';
import type { Samples } from './sample';

const member = (id: number) => ({ userId: String(id), authId: `00000000-0000-4000-8000-00000000000${id}` });
const filter = { type: 'visited', userId: 2 } as const;

export const messageSamples: Samples<MessageParams> = {
  'direct-message/room': { members: { 1: member(1), 2: member(2) } },
  'direct-message/select-spot/main': { roomId: `${member(1).authId}_${member(2).authId}`, userId: 2 },
  'direct-message/select-spot/filter-main': filter,
  'direct-message/select-spot/filter-region-group': filter,
  'direct-message/select-spot/filter-area': { ...filter, item: { id: 'kanto', name: '関東', regionsText: '' } },
  'direct-message/map': {
    spotId: 1,
    spotName: '喫茶ひだまり',
    spotType: 'standard',
    latitude: 35.68,
    longitude: 139.77,
    likeType: 'like',
  },
};
