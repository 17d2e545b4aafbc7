import { useEffect } from 'react';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { SortablePhotoRow } from '@/components/pictures/SortablePhotoRow';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { pickPhotos } from '@/platform/photos';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { addImages, keyOfImage, reorderImages, shownImages } from '@/store/visitedReviewForm/photos';
import { actions, type ReviewImage } from '@/store/visitedReviewForm/slice';
import { deleteAllEvaluateImages } from '@/store/visitedReviewForm/thunks';
import { Color } from '@/theme/colors';
import { showErrorBanner } from '@/utils/AlertHelper';

const MOST_PHOTOS = 5;

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const photos = shownImages(useAppSelector(({ visitedReviewForm }) => visitedReviewForm.images));

  // What an earlier form uploaded and never saved.
  useEffect(() => {
    dispatch(deleteAllEvaluateImages());
  }, [dispatch]);

  return {
    photos,
    async onAdd() {
      logEvent('click_add_review_image', { number_of_images: photos.length });
      const room = MOST_PHOTOS - photos.length;
      const picked = await pickPhotos(room).catch(showErrorBanner);
      if (!picked?.length || !navigation.isFocused()) return;
      if (picked.length > room) alert('レビュー画像は5枚までしか登録できません');
      await dispatch(addImages(picked.slice(0, room)));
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
