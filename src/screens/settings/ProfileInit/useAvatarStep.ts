/*
 * Holds the logic of the last profile step: which picture is chosen, what the preview shows and
 * how the choice is saved. A photo or an avatar ends up in the same choice of usePhotoChoice, and
 * nothing is sent until the user presses done. Then finish waits for a photo still being read,
 * saves through useSaveStep and leaves for the main screen.
 */
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { pickPhotos, resizePhoto, type PhotoData } from '@/platform/photos';
import { usePhotoChoice } from '@/screens/settings/parts/usePhotoChoice';
import { useSaveStep } from '@/screens/settings/ProfileInit/useSaveStep';
import { useAppSelector } from '@/store/hooks';
import type { AvatarRecord } from '@/store/masters/records';
import { selectAvatars } from '@/store/masters/selectors';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** In pixels. */
const LONGEST_SIDE = 1000;

/** One or the other. */
type Choice = { photo?: PhotoData; avatar?: AvatarRecord };

export function useAvatarStep() {
  const navigation = useAppNavigation();
  const saveStep = useSaveStep();
  const [oneAtATime, saving] = useOneAtATime();
  const { choice, isPhotoComing, choose, addPhoto, whenReady } = usePhotoChoice<Choice>();
  const ownPicture = useAppSelector(
    ({ user, serverSetting }) =>
      user.user.image_uri || `${serverSetting.cloudfrontBaseUrl}/profiles/default/human-00.png`,
  );

  // Waiting comes first because a photo may still be on its way when done is pressed; a falsy
  // result ends the step without saving. With no choice made, the image fields are undefined, yet
  // the update still goes out to set is_profile_edited.
  const finish = async () => {
    logEvent('finish_init_profile');
    const ready = await whenReady();
    if (!ready) return;
    const { photo, avatar } = ready.choice ?? {};
    const isSaved = await saveStep(
      { imageData: photo?.base64, imageType: photo?.type, default_avatar_id: avatar?.id, is_profile_edited: true },
      () => navigation.navigate('app/mypilvo', { screen: 'app/mypilvo/main', params: {} }),
    );
    // The result of the save decides here, not the navigation: a user who has left the screen
    // meanwhile still gets the message.
    if (isSaved) AlertHelper.show('info', Translator.t('profile.editProfile.updated'));
  };

  // The preview takes the chosen photo first, then the chosen avatar, then the user's own picture.
  // An empty image_uri counts as no picture and gives way to the default one.
  return {
    avatars: useAppSelector(selectAvatars),
    chosenId: choice?.avatar?.id,
    preview: choice?.photo?.uri ?? choice?.avatar?.image ?? ownPicture,
    isPhotoComing,
    saving,
    onPressUpload() {
      logEvent('upload_image');
      void addPhoto({
        pick: pickPhotos,
        // Only the first picked photo is used, and it is resized before it becomes part of the
        // choice.
        read: async ([photo]) => ({ photo: await resizePhoto(photo!, LONGEST_SIDE) }),
      });
    },
    // An avatar replaces another avatar at once. If a photo has been chosen, the user has to
    // confirm first, as going back to it would mean picking it again.
    onPressAvatar(avatar: AvatarRecord) {
      if (!choice?.photo) return choose({ avatar });
      alert(Translator.t('attrs.avatar.doYouChangePhoto'), Translator.t('attrs.avatar.changeTheSelectedPhoto'), [
        { text: Translator.t('general.btn.cancel'), style: 'cancel' },
        { text: Translator.t('general.btn.change'), onPress: () => choose({ avatar }) },
      ]);
    },
    onPressDone: () => oneAtATime(finish),
  };
}
