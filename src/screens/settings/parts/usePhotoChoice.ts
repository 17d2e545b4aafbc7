import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { PickedPhoto } from '@/platform/photos';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions, selectArePhotosComing } from '@/store/incomingPhotos/slice';
import { bringPhotos, photosAreIn, type Errand } from '@/store/incomingPhotos/thunks';

type PhotoErrand<Choice> = Omit<Errand, 'put'> & {
  /** Null when the photo won't do: the user has then been told why. */
  read: (photos: PickedPhoto[]) => Promise<Choice | null>;
};

/** The picture that is chosen on this screen, of which one kind takes a while: a photo. */
export function usePhotoChoice<Choice>() {
  const dispatch = useAppDispatch();
  const { key: form } = useRoute();
  const [choice, setChoice] = useState<Choice>();
  // A save that waits began in an earlier render.
  const latest = useRef<Choice>(undefined);

  const keep = (next: Choice) => {
    latest.current = next;
    setChoice(next);
  };

  return {
    choice,
    isPhotoComing: useAppSelector((state) => selectArePhotosComing(state, form)),
    /** Wins over a photo that is still on its way. */
    choose(next: Choice) {
      dispatch(actions.drop(form));
      keep(next);
    },
    addPhoto: ({ read, ...errand }: PhotoErrand<Choice>) =>
      dispatch(
        bringPhotos(form, {
          ...errand,
          async put(photos, isWanted) {
            const photo = await read(photos);
            if (photo && isWanted()) keep(photo);
            return !!photo;
          },
        }),
      ),
    /** What a save sends. Null if the photo that it waited for came to nothing. */
    whenReady: async (): Promise<{ choice?: Choice } | null> =>
      (await dispatch(photosAreIn(form))) ? { choice: latest.current } : null,
  };
}
