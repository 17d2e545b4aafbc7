import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { SortablePhotoRow } from '@/components/pictures/SortablePhotoRow';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { pickPhotos, type PickedPhoto } from '@/platform/photos';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectArePhotosComing } from '@/store/incomingPhotos/slice';
import { bringPhotos } from '@/store/incomingPhotos/thunks';
import { addImages, keyOfImage, reorderImages, shownImages } from '@/store/visitedReviewForm/photos';
import { actions, type ReviewImage } from '@/store/visitedReviewForm/slice';
import { deleteAllEvaluateImages } from '@/store/visitedReviewForm/thunks';
import { Color } from '@/theme/colors';

const MOST_PHOTOS = 5;

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { key: form } = useRoute();
  const photos = shownImages(useAppSelector(({ visitedReviewForm }) => visitedReviewForm.images));

  // What an earlier form uploaded and never saved.
  useEffect(() => {
    dispatch(deleteAllEvaluateImages());
  }, [dispatch]);

  const room = MOST_PHOTOS - photos.length;
  async function addPhotos(picked: PickedPhoto[]) {
    if (!navigation.isFocused()) return true;
    if (picked.length > room) alert('レビュー画像は5枚までしか登録できません');
    // Not awaited: from here on each shows its own spinner, and holds the save back by itself.
    void dispatch(addImages(picked.slice(0, room)));
    return true;
  }

  return {
    photos,
    isAdding: useAppSelector((state) => selectArePhotosComing(state, form)),
    onAdd() {
      logEvent('click_add_review_image', { number_of_images: photos.length });
      void dispatch(bringPhotos(form, { pick: () => pickPhotos(room), put: addPhotos }));
    },
    onRemove(photo: ReviewImage) {
      logEvent('click_remove_review_image');
      dispatch(actions.deleteImage(photo));
    },
    onReorder: (ordered: ReviewImage[]) => dispatch(reorderImages(ordered)),
  };
};

export const PostableImages = () => (
  <SortablePhotoRow
    {...useInjection()}
    limit={MOST_PHOTOS}
    hint={Translator.t('spot.addReview.upTo5Sheets')}
    keyOf={keyOfImage}
    addTileStyle={{ backgroundColor: Color.GREY_50 }}
  />
);
