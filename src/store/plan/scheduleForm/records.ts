import type { ScheduleIconType } from '@/store/enums';
import type { DateManageType } from '@/store/plan/records';
import type { Purpose } from '@/store/plan/scheduleForm/params';
import type { SchedulePlace, ScheduleRecord } from '@/store/plan/scheduleRecords';
import type { Coordinates } from '@/utils/coordinates';

type SpotFacts = { id: number; stationName?: string; regionName?: string; imageUrl?: string };

export type ScheduleFormPlace = {
  /** Chosen during this edit; false for the place that came with the saved item. */
  isNew: boolean;
  name: string;
} & (
  | ({ type: 'spot'; address?: string; closed?: boolean } & SpotFacts)
  | ({ type: 'igspot' } & SpotFacts)
  | { type: 'station'; id: number; regionName?: string; latLng: Coordinates }
  | { type: 'manual'; address: string; latLng: Coordinates }
);

export type ManualPlace = Extract<ScheduleFormPlace, { type: 'manual' }>;

export type ScheduleFormImage = {
  /** Tells the photos apart. */
  uri: string;
  /** Among the live photos, from 1. */
  displayOrder: number;
} & (
  | { isNew: true; base64: string; mimeType: string }
  /** A saved photo stays in the form when it is removed: the save has to name it. */
  | { isNew: false; id: number; delete: boolean }
);

export const isLive = (image: ScheduleFormImage) => image.isNew || !image.delete;

/** A save that got no answer. It may have arrived all the same, so the next one looks for what it has left. */
export interface UnansweredSave {
  purpose: Purpose;
  /** Of an item that was being made it may not be known. */
  schedId?: number;
  /** What the item was to hold, by this save and unanswered ones before it. */
  contents: string[];
  /** The ids of the items that were there before. */
  known: string[];
}

/** The item that is being made or changed. The editor and the screens opened from it all write into this one. */
export interface ScheduleForm {
  planId: number;
  /** `NEW_SCHEDULE` while the item is being made. */
  schedId: number;
  /** The stamp of the version that filled the form. The stored item may have got a newer one since. */
  lastUpdatedAt?: string;
  dateManageType: DateManageType;
  title: string;
  memo: string;
  iconType: ScheduleIconType;
  /** The saved item's icon by its number, which the app may not know. None once the user has picked one. */
  iconValue?: number;
  /** "HH:mm" as picked, "H:mm" as loaded. */
  startTime?: string;
  endTime?: string;
  /** "yyyy-mm-dd" */
  eventDate?: string;
  eventDays?: number;
  isAllDay: boolean;
  images: ScheduleFormImage[];
  price?: number;
  currencyId?: number;
  place?: ScheduleFormPlace;
  /** The user has cleared the place. */
  isDeletePlace: boolean;
  /** The app doesn't know the place's kind, and the user has left it as it was saved. */
  hasUnknownPlace?: boolean;
  /** The mode of the manual place's map. */
  mapMode: 'standard' | 'edit';
  /** The calendar is open. */
  isOpenDate: boolean;
  /** The wheel of day numbers is open. */
  isOpenDays: boolean;
  unanswered?: UnansweredSave;
}

export const NEW_SCHEDULE = -1;

/** The id of the currency that a price has unless the user picks another. */
export const YEN = 66;

function convertPlace(place: SchedulePlace): ScheduleFormPlace {
  const { type, id, name, address, stationName, regionName, heroImage: imageUrl, closed } = place;
  const latLng = { latitude: place.latitude, longitude: place.longitude };
  const kept = { isNew: false, name };
  switch (type) {
    case 'spot':
      return { ...kept, type, id, stationName, regionName, imageUrl, address, closed };
    case 'igspot':
      return { ...kept, type, id, stationName, regionName, imageUrl };
    case 'station':
      return { ...kept, type, id, regionName, latLng };
    case 'manual':
      return { ...kept, type, address, latLng };
  }
}

/** What a saved item puts into the form. */
export const formOf = ({ id, place, images, heroImage: _, ...fields }: ScheduleRecord): Partial<ScheduleForm> => ({
  ...fields,
  schedId: id,
  currencyId: fields.currencyId ?? undefined,
  place: place && convertPlace(place),
  hasUnknownPlace: place?.isUnknownType,
  images: images.map((image, index) => ({
    isNew: false,
    id: image.id,
    uri: image.heroImage,
    delete: false,
    displayOrder: index + 1,
  })),
});
