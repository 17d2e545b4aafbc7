/*
 * Holds the state and the actions of the profile editor. The form is the stored record with the
 * user's edits laid over it, so a refresh can update untouched fields without losing typed ones. A
 * save passes validation, asks for confirmation if the profile turns private, then waits for the
 * photo, fetches the record anew, merges the edits into it and sends the whole. That order
 * matters: merging before the fetch would write old values over another device's changes.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useDiscardQuestion } from '@/components/page/useDiscardQuestion';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { isIOS } from '@/platform/device';
import { pickPhotos, takePhoto, tellPhotoFailure, wholePhotoOf, type PhotoData } from '@/platform/photos';
import { usePhotoChoice } from '@/screens/settings/parts/usePhotoChoice';
import { accountNameOf, validateForm } from '@/screens/settings/Profile/validateForm';
import { followPrefecture, refreshMyUser } from '@/store/home/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { succeeds } from '@/store/requests';
import type { RootState } from '@/store/rootReducer';
import { followChanged } from '@/store/share/followChanges';
import { ShareType, type MyUser } from '@/store/user/records';
import { updateUser, type ProfileUpdate } from '@/store/user/thunks';
import { AlertHelper } from '@/utils/AlertHelper';
import { openUrl } from '@/utils/openUrl';
import { PILVO_WEB } from '@/utils/urls';
import { useIsOpen } from '@/utils/useIsOpen';
import { useOneAtATime } from '@/utils/useOneAtATime';

/**
 * "removed" is a choice of its own, distinct from undefined, which means that the photo wasn't
 * touched.
 */
type PhotoChoice = PhotoData | 'removed';

/**
 * Null becomes undefined for sex and segment, and a region of 0 does too. The photo part is one or
 * the other: a removal flag, or image data and type, both undefined when no photo was chosen.
 */
const updateOf = (form: MyUser, photo?: PhotoChoice): ProfileUpdate => ({
  displayName: form.display_name,
  ig_account_name: accountNameOf(form.ig_account_name),
  twitter_account_name: accountNameOf(form.twitter_account_name),
  tiktok_account_name: accountNameOf(form.tiktok_account_name),
  sex: form.sex ?? undefined,
  segment: form.segment ?? undefined,
  current_region_id: form.current_region_id || undefined,
  share_type: form.share_type,
  is_profile_edited: true,
  ...(photo === 'removed' ? { _remove_image: true } : { imageData: photo?.base64, imageType: photo?.type }),
});

export function useInjection() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const showSheet = useActionSheet();
  const store = useStore<RootState>();
  const isOpen = useIsOpen();
  const [oneAtATime, loading] = useOneAtATime();
  const stored = useAppSelector(({ user }) => user.user);
  // Only what the user has touched: all else follows the record, which is fetched anew.
  const [edits, setEdits] = useState<Partial<MyUser>>({});
  const [displayNameError, setDisplayNameError] = useState<string>();
  const photo = usePhotoChoice<PhotoChoice>();

  const form = { ...stored, ...edits };
  // Compares values instead of asking whether a field was touched: changing "Old" to "Olds" and
  // back leaves an entry in `edits`, yet counts as unchanged.
  const isEdited = Object.entries(edits).some(([field, value]) => value !== stored[field as keyof MyUser]);
  const isChanged = isEdited || !!photo.choice || photo.isPhotoComing;
  const [leave] = useDiscardQuestion(isChanged, loading);
  // True only for the step into private. A profile that is private already is saved without the
  // question.
  const turnsPrivate = form.share_type === ShareType.private && stored.share_type !== ShareType.private;

  useEffect(() => {
    dispatch(refreshMyUser());
  }, [dispatch]);

  const saveProfile = () =>
    oneAtATime(async () => {
      // A falsy result means that the photo's preparation failed, and nothing is sent then. The
      // choice is taken from `ready`, since `photo` belongs to the render in which saving began
      // and may not hold the finished photo.
      const ready = await photo.whenReady();
      if (!ready) return;
      logEvent('save');
      // The whole profile is sent, and another device may have changed the rest of it.
      const isFresh = await dispatch(refreshMyUser());
      // Left while that hung.
      if (!isOpen()) return;
      // Read from the store directly, because `stored` is still the record from the render in
      // which saving began.
      const fresh = store.getState().user.user;
      const profile = { ...fresh, ...edits };
      // Without a fresh record the update is skipped and reported as failed, since the whole
      // profile would be sent with outdated fields.
      const isSaved = isFresh && (await succeeds(() => dispatch(updateUser(updateOf(profile, ready.choice)))));
      // A private profile has no followers. It may be private already where only the answer was lost.
      if (turnsPrivate) dispatch(followChanged('follower'));
      if (!isSaved) return AlertHelper.show('error', 'プロフィールの更新に失敗しました');
      const regionId = profile.current_region_id;
      // Compared with the record from before the update. If that had region 1 and the user picked
      // 2, the home area follows to 2; an untouched region is equal and changes nothing.
      if (regionId && regionId !== fresh.current_region_id) dispatch(followPrefecture(regionId));
      AlertHelper.show('info', Translator.t('profile.editProfile.updated'));
      leave();
    });

  const onPressSave = () => {
    const problem = validateForm(form, stored);
    if (problem?.banner) AlertHelper.show('error', problem.banner);
    // A problem that has only a banner leaves the nickname's error line as it is. The line is
    // replaced by a new nickname problem and cleared once the whole form passes.
    if (!problem || problem.underNickname) setDisplayNameError(problem?.underNickname);
    if (problem) return;
    if (!turnsPrivate) return saveProfile();
    alert(
      Translator.t('profile.editProfile.changePrivateAlert.title'),
      Translator.t('profile.editProfile.changePrivateAlert.description'),
      [
        { text: Translator.t('general.btn.cancel'), style: 'cancel' },
        { text: Translator.t('general.btn.change'), onPress: saveProfile },
      ],
    );
  };

  // Returns a handler, so nothing is opened until the sheet's entry is pressed. Camera and library
  // differ only in `pick`; reading the photo and reporting a failure are shared.
  const photoFrom = (pick: typeof takePhoto) => () =>
    void photo.addPhoto({ pick, read: wholePhotoOf, tellFailure: tellPhotoFailure });

  // For the image, "removed" has to be tested first, as it is a string without a `uri`. It gives
  // an empty address, a chosen photo gives its own, and otherwise the stored one stays.
  return {
    form,
    imageUri: photo.choice === 'removed' ? '' : (photo.choice?.uri ?? stored.image_uri),
    isPhotoComing: photo.isPhotoComing,
    isChanged,
    loading,
    displayNameError,
    // The updater form matters when two changes come before the next render: each builds on the
    // one before, so neither is lost.
    onChange: (change: Partial<MyUser>) => setEdits((before) => ({ ...before, ...change })),
    onPressBack: () => navigation.goBack(),
    onPressSave,
    onPressImage: () =>
      showSheet([
        { text: Translator.t('profile.updateProfileImage.takeAPhoto'), onPress: photoFrom(takePhoto) },
        { text: Translator.t('profile.updateProfileImage.chooseFromPhotoLibrary'), onPress: photoFrom(pickPhotos) },
        { text: Translator.t('profile.updateProfileImage.deleteCurrentPhoto'), onPress: () => photo.choose('removed') },
      ]),
    // Uses the stored id, not the form's. Encoding keeps a character such as "/" or "?" in it from
    // changing the path.
    onOpenWeb: () => openUrl(`${PILVO_WEB}${isIOS ? '/mylist/' : '/dummy/users/'}${encodeURIComponent(stored.web_id)}`),
  };
}
