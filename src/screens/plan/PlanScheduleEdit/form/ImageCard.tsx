import { SortablePhotoRow } from '@/components/pictures/SortablePhotoRow';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { captureException } from '@/platform/crashReports';
import { pickPhotos, resizePhoto } from '@/platform/photos';
import { useField } from '@/screens/plan/PlanScheduleEdit/useField';
import { useAppDispatch } from '@/store/hooks';
import { isLive, type ScheduleFormImage } from '@/store/plan/scheduleForm/records';
import { actions } from '@/store/plan/scheduleForm/slice';
import { showErrorBanner } from '@/utils/AlertHelper';
import { useIsOpen } from '@/utils/useIsOpen';
import { useOneAtATime } from '@/utils/useOneAtATime';

const MOST_PHOTOS = 3;
const LONGEST_SIDE = 1500;

export const ImageCard = () => (
  <SortablePhotoRow
    limit={MOST_PHOTOS}
    hint={Translator.t('plan.addSched.addSched.youCanRearrange')}
    {...useInjection()}
  />
);

function tellPickFailure(error: unknown) {
  captureException(error);
  showErrorBanner();
}

const useInjection = () => {
  const dispatch = useAppDispatch();
  const images = useField('images');
  const photos = images.filter(isLive);
  const [oneAtATime] = useOneAtATime();

  // Resizing takes a while, and the form may be another item's by then.
  const isOpen = useIsOpen();

  async function addPhotos() {
    logEvent('add_image');
    const room = MOST_PHOTOS - photos.length;
    const picked = (await pickPhotos(room).catch(tellPickFailure)) ?? [];
    if (picked.length > room) alert('画像は3枚までしか登録できません');
    for (const photo of picked.slice(0, room)) {
      const resized = await resizePhoto(photo, LONGEST_SIDE).catch(captureException);
      if (!isOpen()) return;
      if (!resized) continue;
      const { uri, base64 } = resized;
      dispatch(actions.addImage({ isNew: true, uri, base64, mimeType: 'image/jpg', displayOrder: 1 }));
    }
  }

  return {
    photos,
    onAdd: () => oneAtATime(addPhotos),
    onRemove: ({ uri }: ScheduleFormImage) => dispatch(actions.deleteImage({ uri })),
    onReorder: (live: ScheduleFormImage[]) =>
      dispatch(actions.setImages([...live, ...images.filter((image) => !isLive(image))])),
  };
};
