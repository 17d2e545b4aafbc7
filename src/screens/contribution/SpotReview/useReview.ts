import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useDiscardQuestion } from '@/components/page/useDiscardQuestion';
import { mayReplaceReview } from '@/components/visitedReview/mayReplaceReview';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { alert } from '@/platform/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectArePhotosComing } from '@/store/incomingPhotos/slice';
import type { AppThunk } from '@/store/store';
import { isFormOf, type ReviewedPlace } from '@/store/visitedReviewForm/slice';
import { unvisitEvaluate, updateEvaluate } from '@/store/visitedReviewForm/thunks';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

export type ReviewOptions = {
  place: ReviewedPlace;
  load: () => AppThunk<Promise<boolean>>;
  /** The screen closes next. */
  onSaved: (wasVisited: boolean) => void;
};

/** Says whether the app's one review form holds this place's review. */
function useLoadedForm({ place, load }: ReviewOptions) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { key } = useRoute();
  const isFocused = useIsFocused();
  const holdsPlace = useAppSelector(({ visitedReviewForm }) => isFormOf(visitedReviewForm, place));
  const [isLoaded, setLoaded] = useState(false);
  // A screen that a link opened above this one may have loaded another place.
  const isDue = isFocused && !(isLoaded && holdsPlace);

  const begin = useEffectEvent(async () => {
    if (!(await mayReplaceReview(key))) navigation.goBackIfHere();
    else if (await dispatch(load())) setLoaded(true);
    else if (navigation.isFocused()) {
      alert(Translator.t('alert.accurredError'), undefined, [{ text: 'OK', onPress: navigation.goBackIfHere }]);
    }
  });
  useEffect(() => {
    if (isDue) begin();
  }, [isDue]);

  return isLoaded && holdsPlace;
}

export function useReview(options: ReviewOptions) {
  const { type, id } = options.place;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const showActionSheet = useActionSheet();
  const [oneAtATime, isSending] = useOneAtATime();
  const isReady = useLoadedForm(options);
  const isEdited = useAppSelector(({ visitedReviewForm }) => visitedReviewForm.isEdited);
  const visited = useAppSelector(({ visitedReviewForm }) => visitedReviewForm.visited);
  const { key } = useRoute();
  const arePhotosComing = useAppSelector((state) => selectArePhotosComing(state, key));
  const isUploading = useAppSelector(({ visitedReviewForm }) =>
    visitedReviewForm.images.some((image) => image.isNew && image.isUploading),
  );
  const [leave] = useDiscardQuestion(isReady && (isEdited || arePhotosComing), isSending);

  const send = (request: AppThunk<Promise<boolean>>, onDone: () => void) =>
    oneAtATime(async () => {
      // The form can still be pressed while it slides away.
      if (!navigation.isFocused()) return;
      if (!(await dispatch(request))) return;
      onDone();
      leave();
    });

  const clearVisited = () =>
    send(unvisitEvaluate(type, id), () => AlertHelper.show('info', Translator.t('spot.addReview.clearVisitedMsg')));

  return {
    isReady,
    isSending,
    canSave: !arePhotosComing && !isUploading,
    visited,
    onPressBack: navigation.goBackIfHere,
    onPressSave: () => send(updateEvaluate(type, id), () => options.onSaved(visited)),
    onPressClearVisited: () =>
      showActionSheet(
        [{ text: Translator.t('spot.addReview.clearVisited'), destructive: true, onPress: clearVisited }],
        { title: Translator.t('spot.addReview.clearVisitedConfirm') },
      ),
  };
}
