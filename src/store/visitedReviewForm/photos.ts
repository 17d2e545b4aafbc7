import { Translator } from '@/i18n/Translator';
import type { LocalFile } from '@/platform/formValue';
import { rewritePhoto, type PickedPhoto } from '@/platform/photos';
import { joinRequests } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { tell } from '@/store/tell';
import { actions, type NewReviewImage, type ReviewImage } from '@/store/visitedReviewForm/slice';
import { uploadEvaluateImage } from '@/store/visitedReviewForm/thunks';

/** Saved photos that the user has removed stay in the form, marked. */
export const shownImages = (images: ReviewImage[]) => images.filter((image) => image.isNew || !image.delete);

/** Stays the same when an upload changes the address. */
export const keyOfImage = (image: ReviewImage) => (image.isNew ? image.pickedUri : image.uri);

/** Always on the list as it is now: the user may remove, move and add photos while others upload. */
const changeImages =
  (change: (shown: ReviewImage[]) => ReviewImage[]): AppThunk =>
  (dispatch, getState) => {
    const images = change(shownImages(getState().visitedReviewForm.images));
    const numbered = images.map((image, index) => ({ ...image, displayOrder: index + 1 }));
    dispatch(actions.setFormState({ images: numbered, isEdited: true }));
  };

export const reorderImages = (wanted: ReviewImage[]) =>
  changeImages((shown) => {
    const keys = wanted.map(keyOfImage);
    const placeOf = (image: ReviewImage) => keys.indexOf(keyOfImage(image)) + 1 || keys.length + 1;
    return [...shown].sort((a, b) => placeOf(a) - placeOf(b));
  });

const waitingImage = ({ uri, name, type }: LocalFile): NewReviewImage => ({
  isNew: true,
  pickedUri: uri,
  uri,
  mimeType: type,
  displayOrder: 0,
  fileName: name,
  isUploading: true,
  isUploaded: false,
  tempImgId: -1,
});

const upload =
  (photo: PickedPhoto): AppThunk<Promise<NewReviewImage | undefined>> =>
  async (dispatch, getState) => {
    const file = await rewritePhoto(photo).catch(() => undefined);
    const sent = file && (await dispatch(uploadEvaluateImage(file.name, file.uri, file.type)));
    if (!sent) return undefined;
    return {
      ...waitingImage(photo),
      uri: `${getState().serverSetting.cloudfrontBaseUrl}/${sent.uri}`,
      mimeType: file.type,
      fileName: file.name,
      isUploading: false,
      isUploaded: true,
      tempImgId: sent.temp_img_id,
    };
  };

/**
 * The photos enter the form at once, which holds its save back, and are converted and uploaded one by one. One that
 * fails is told of and taken out. Once the form is loaded anew the rest is dropped.
 */
export const addImages =
  (photos: PickedPhoto[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isSameForm = joinRequests('visitedReviewForm');
    dispatch(changeImages((shown) => [...shown, ...photos.map(waitingImage)]));
    for (const photo of photos) {
      const uploaded = await dispatch(upload(photo));
      if (!isSameForm()) return;
      if (!uploaded) dispatch(tell('error', Translator.t('spot.addReview.photoNotAdded')));
      dispatch(
        changeImages((shown) => shown.flatMap((image) => (keyOfImage(image) === photo.uri ? (uploaded ?? []) : image))),
      );
    }
  };
