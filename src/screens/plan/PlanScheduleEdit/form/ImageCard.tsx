import { SortablePhotoRow } from '@/components/pictures/SortablePhotoRow';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { captureException } from '@/platform/crashReports';
import { pickPhotos, resizePhoto, type PickedPhoto } from '@/platform/photos';
import { useField } from '@/screens/plan/PlanScheduleEdit/useField';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectArePhotosComing } from '@/store/incomingPhotos/slice';
import { bringPhotos } from '@/store/incomingPhotos/thunks';
import { isLive, type ScheduleFormImage } from '@/store/plan/scheduleForm/records';
import { actions, SCHEDULE_FORM } from '@/store/plan/scheduleForm/slice';
import { AlertHelper } from '@/utils/AlertHelper';

const MOST_PHOTOS = 3;
const LONGEST_SIDE = 1500;

export const ImageCard = () => (
  <SortablePhotoRow
    limit={MOST_PHOTOS}
    hint={Translator.t('plan.addSched.addSched.youCanRearrange')}
    {...useInjection()}
  />
);

const useInjection = () => {
  const dispatch = useAppDispatch();
  const images = useField('images');
  const photos = images.filter(isLive);
  const room = MOST_PHOTOS - photos.length;

  /** Says whether all of them could be read. */
  async function addPhotos(picked: PickedPhoto[], isWanted: () => boolean) {
    if (picked.length > room) alert('画像は3枚までしか登録できません');
    let failed = false;
    for (const photo of picked.slice(0, room)) {
      const resized = await resizePhoto(photo, LONGEST_SIDE).catch(captureException);
      if (!isWanted()) return true;
      if (!resized) {
        failed = true;
        AlertHelper.show('error', Translator.t('spot.addReview.photoNotAdded'));
        continue;
      }
      const { uri, base64 } = resized;
      dispatch(actions.addImage({ isNew: true, uri, base64, mimeType: 'image/jpg', displayOrder: 1 }));
    }
    return !failed;
  }

  return {
    photos,
    isAdding: useAppSelector((state) => selectArePhotosComing(state, SCHEDULE_FORM)),
    onAdd() {
      logEvent('add_image');
      void dispatch(bringPhotos(SCHEDULE_FORM, { pick: () => pickPhotos(room), put: addPhotos }));
    },
    onRemove: ({ uri }: ScheduleFormImage) => dispatch(actions.deleteImage({ uri })),
    onReorder: (live: ScheduleFormImage[]) =>
      dispatch(actions.setImages([...live, ...images.filter((image) => !isLive(image))])),
  };
};
