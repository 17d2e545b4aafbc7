import { selectArePhotosComing } from '@/store/incomingPhotos/slice';
import { isLive, type ScheduleForm } from '@/store/plan/scheduleForm/records';
import { SCHEDULE_FORM } from '@/store/plan/scheduleForm/slice';
import type { SchedulePlace, ScheduleRecord } from '@/store/plan/scheduleRecords';
import { selectSchedule } from '@/store/plan/selectors';
import type { RootState } from '@/store/rootReducer';

/** Another currency alone is no change worth a question. */
const COMPARED = [
  'title',
  'eventDate',
  'eventDays',
  'isAllDay',
  'startTime',
  'endTime',
  'memo',
  'iconType',
  'price',
] as const;

function hasOtherPlace({ place }: ScheduleForm, saved?: SchedulePlace) {
  if (!place) return !!saved;
  if (place.isNew || place.type !== 'manual') return place.isNew;
  return (
    place.name !== saved?.name ||
    place.address !== saved.address ||
    place.latLng.latitude !== saved.latitude ||
    place.latLng.longitude !== saved.longitude
  );
}

function hasOtherPhotos(form: ScheduleForm, { images: saved }: ScheduleRecord) {
  const live = form.images.filter(isLive);
  return live.length !== saved.length || live.some(({ isNew, uri }, index) => isNew || uri !== saved[index]?.heroImage);
}

/** Whether the form differs from the saved item. False for a new one. */
export function selectHasChanged(state: RootState) {
  const form = state.plan.scheduleForm;
  const saved = selectSchedule(state, form.schedId);
  if (!saved) return false;
  return (
    COMPARED.some((field) => form[field] !== saved[field]) ||
    hasOtherPlace(form, saved.place) ||
    hasOtherPhotos(form, saved) ||
    selectArePhotosComing(state, SCHEDULE_FORM)
  );
}
