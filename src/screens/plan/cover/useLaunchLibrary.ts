import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { logEvent } from '@/platform/analytics';
import { pickWholePhoto } from '@/platform/photos';
import { useAppDispatch } from '@/store/hooks';
import { actions } from '@/store/plan/planForm/slice';

/** Gives a function that lets the user pick a photo and makes it the cover of the plan form. */
export function useLaunchLibrary() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return async () => {
    logEvent('click_img_upload');
    const photo = await pickWholePhoto();
    // Reading a large photo takes a while, and the form may be another plan's by then.
    if (!photo || !navigation.isFocused()) return;
    dispatch(actions.setCoverImage({ type: 'manual', uri: photo.uri, data: photo.base64, mime: photo.type }));
  };
}
