import type { QueryDocumentSnapshot, Timestamp } from 'firebase/firestore';
import { LightSpotModelTypeEnum } from '@/api/enums';
import { numberOf, textOf } from '@/api/replies';
import type { LightSpot } from '@/store/savedSpots/records';

/** A message has exactly one of the first four. `image` is a path below the image host's address. */
export interface MessageContent {
  text?: string;
  image?: string;
  spotId?: number;
  igspotId?: number;
  /** Only beside a text or photo that was sent from within the room. */
  roomId?: string;
}

export interface DmMessageDocument extends MessageContent {
  /** Made on the device; not the id of the document. */
  id: string;
  authId: string;
  userId: string;
  deleted: boolean;
}

export interface DmMessageRecord extends DmMessageDocument {
  /** That of the document: the one in it the partner could have copied from another message. */
  id: string;
  createdAt: number;
  updatedAt: number;
  /** `updatedAt` by the server's clock, with the fractions that order the messages. None while the write is pending. */
  confirmedAt?: number;
}

/** More than this can't be typed, and would take long to draw. */
export const LONGEST_TEXT = 10_000;

const millisecondsOf = (time: unknown) => (time as Timestamp | null | undefined)?.toMillis?.();

/** Whole milliseconds. A time that the server has yet to set is the device's. */
export const convertFirestoreTimestampToJSTimeStamp = ({ createdAt, updatedAt }: Record<string, unknown>) => ({
  createdAt: Math.floor(millisecondsOf(createdAt) ?? Date.now()),
  updatedAt: Math.floor(millisecondsOf(updatedAt) ?? Date.now()),
});

/** The partner's device has written the document: nothing in it is taken on trust. */
export function convertMessage(document: QueryDocumentSnapshot): DmMessageRecord {
  const fields = document.data();
  return {
    id: document.id,
    authId: textOf(fields.authId),
    userId: textOf(fields.userId),
    text: textOf(fields.text).slice(0, LONGEST_TEXT),
    image: textOf(fields.image),
    spotId: numberOf(fields.spotId),
    igspotId: numberOf(fields.igspotId),
    deleted: fields.deleted === true,
    ...convertFirestoreTimestampToJSTimeStamp(fields),
    confirmedAt: millisecondsOf(fields.updatedAt),
  };
}

const fieldOfKind = { [LightSpotModelTypeEnum.Spot]: 'spotId', [LightSpotModelTypeEnum.Myspot]: 'igspotId' };

/** One message for each entry of a saved list, in their order. */
export const contentsOfSpots = (items: readonly LightSpot[]): MessageContent[] =>
  items
    .filter(({ modelType }) => modelType in fieldOfKind)
    .map(({ modelType, id }) => ({ [fieldOfKind[modelType]]: id }));
