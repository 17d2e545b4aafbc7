import type { PlanScheduleUpdateParams, ScheduleImageParams } from '@/api/operations/plan';
import { ScheduleIconValue } from '@/store/enums';
import { DateManageTypeValue } from '@/store/plan/records';
import type { ScheduleForm, ScheduleFormImage } from '@/store/plan/scheduleForm/records';

const imageParams = (image: ScheduleFormImage): ScheduleImageParams =>
  image.isNew
    ? { image_data: image.base64, image_mime_type: image.mimeType, display_order: image.displayOrder }
    : { id: image.id, _delete: image.delete, display_order: image.displayOrder };

/** Making an item, or changing one. */
export type Purpose = 'create' | 'update';

/** An update keeps the place that it doesn't name. With `force` that may be another member's. */
function placeParams(form: ScheduleForm, purpose: Purpose, force?: boolean): Partial<PlanScheduleUpdateParams> {
  const { place, isDeletePlace, hasUnknownPlace } = form;
  if (!place) return isDeletePlace || force ? { _delete_place: true } : {};
  if (hasUnknownPlace && purpose === 'update') return {};
  if (place.type === 'manual') {
    const { name, address, latLng } = place;
    return { man_name: name, man_address: address, man_latitude: latLng.latitude, man_longitude: latLng.longitude };
  }
  // A deleted item that is added anew has none to keep.
  return place.isNew || purpose === 'create' || force ? { placeable_id: place.id, placeable_type: place.type } : {};
}

export const planScheduleUpdateParams = (
  form: ScheduleForm,
  purpose: Purpose,
  force?: boolean,
): PlanScheduleUpdateParams => ({
  title: form.title,
  price: form.price,
  currency_id: form.currencyId,
  date_manage_type: DateManageTypeValue[form.dateManageType],
  event_date: form.dateManageType === 'date' ? form.eventDate : undefined,
  event_days: form.dateManageType === 'number_of_date' ? form.eventDays : undefined,
  is_allday: form.isAllDay,
  start_time: form.startTime,
  end_time: form.endTime,
  icon_type: form.iconValue ?? ScheduleIconValue[form.iconType],
  memo: form.memo,
  images: form.images.map(imageParams),
  ...placeParams(form, purpose, force),
});
