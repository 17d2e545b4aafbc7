import { logEvent } from '@/platform/analytics';
import { pickPhotos, tellPhotoFailure, wholePhotoOf } from '@/platform/photos';
import { useAppDispatch } from '@/store/hooks';
import { bringPhotos } from '@/store/incomingPhotos/thunks';
import { actions, PLAN_FORM } from '@/store/plan/planForm/slice';

/** Gives a function that lets the user pick a photo and makes it the cover of the plan form. */
export function useLaunchLibrary() {
  const dispatch = useAppDispatch();
  return () => {
    logEvent('click_img_upload');
    void dispatch(
      bringPhotos(PLAN_FORM, {
        pick: pickPhotos,
        tellFailure: tellPhotoFailure,
        async put(photos, isWanted) {
          const photo = await wholePhotoOf(photos);
          if (photo && isWanted()) {
            dispatch(actions.setCoverImage({ type: 'manual', uri: photo.uri, data: photo.base64, mime: photo.type }));
          }
          return !!photo;
        },
      }),
    );
  };
}
