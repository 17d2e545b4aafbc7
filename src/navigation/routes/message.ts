/*
 * Defines the direct message screens: the room list, starting a conversation, the room itself,
 * picking a spot to send, and a map of one spot. The filter pages for picking a spot get the list
 * type and the user id as parameters, and the area page also gets the chosen region group, so
 * these values have to be passed on from page to page. Their components hang on one exported
 * object, which a small helper fetches.
 */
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
    /**
     * Position, name and type are required, so the map can be drawn from the parameters alone. The
     * image and the Google place id may be null as well as missing, and both cases count as having
     * none.
     */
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

/**
 * Resolves to the object that holds the filter pages, not to a page, so the routes below await it
 * and then pick `Main`, `RegionGroup` or `Area`. The import starts when a route's `load` calls
 * this.
 */
const filter = async () => (await import('@/screens/message/SelectSpot/spotFilter')).dmSpotFilter;

export const messageRoutes: Routes<MessageParams> = {
  'direct-message/list': {
    load: async () => (await import('@/screens/message/DirectMessageList/DirectMessageList')).DirectMessageList,
  },
  'direct-message/creation': {
    load: async () =>
      (await import('@/screens/message/DirectMessageCreation/DirectMessageCreation')).DirectMessageCreation,
    options: verticalAnimation,
  },
  'direct-message/room': {
    load: async () => (await import('@/screens/message/Room/DirectMessageScreen')).DirectMessageScreen,
  },
  'direct-message/select-spot/main': {
    load: async () => (await import('@/screens/message/SelectSpot/DMSelectSpotMain')).DMSelectSpotMain,
  },
  'direct-message/select-spot/filter-main': { load: async () => (await filter()).Main },
  'direct-message/select-spot/filter-region-group': { load: async () => (await filter()).RegionGroup },
  'direct-message/select-spot/filter-area': { load: async () => (await filter()).Area },
  'direct-message/map': {
    load: async () => (await import('@/screens/message/DirectMessageMap/DirectMessageMap')).DirectMessageMap,
  },
};
