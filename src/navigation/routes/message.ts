import type { SpotType } from '@/api/enums';
import type { RegionGroup, Routes } from '@/navigation/routes/route';
import { verticalAnimation } from '@/navigation/transitions';

/** The signed-in user and their partner, by user id. */
export type DmRoomMembers = Record<string, { userId: string; authId: string }>;

/** Whose saved spots are filtered, and which list of them. */
type Filter = { type: 'pilvo' | 'visited'; userId: number };

export type MessageParams = {
  'direct-message/list': undefined;
  'direct-message/creation': undefined;
  'direct-message/room': { members: DmRoomMembers };
  'direct-message/select-spot/main': { roomId: string; userId: number };
  'direct-message/select-spot/filter-main': Filter;
  'direct-message/select-spot/filter-region-group': Filter;
  'direct-message/select-spot/filter-area': Filter & { item: RegionGroup };
  /** One spot on a map, with its card and a route button. */
  'direct-message/map': {
    spotId: number;
    spotName: string;
    spotType: SpotType;
    latitude: number;
    longitude: number;
    mainImage?: string | null;
    gmPlaceId?: string | null;
    likeType?: 'like' | 'nope' | 'visited';
    closed?: boolean;
    color?: 'default' | 'oriental-blue';
  };
};

export const messageRoutes: Routes<MessageParams> = {
  'direct-message/list': {},
  'direct-message/creation': { options: verticalAnimation },
  'direct-message/room': {},
  'direct-message/select-spot/main': {},
  'direct-message/select-spot/filter-main': {},
  'direct-message/select-spot/filter-region-group': {},
  'direct-message/select-spot/filter-area': {},
  'direct-message/map': {},
};
