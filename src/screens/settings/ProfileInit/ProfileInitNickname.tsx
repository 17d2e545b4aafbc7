/*
 * Asks for the nickname, stores it and leads on to the segment step. The typed text lives in
 * useInjection, which also measures it, so the text box, the hint below it and the button all
 * follow the same state. Pressing next goes through useSaveStep, which navigates only after the
 * store has accepted the name. On the way in, the screen also loads the avatars that a later step
 * shows.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { TextBox } from '@/components/forms/TextBox';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { useSaveStep } from '@/screens/settings/ProfileInit/useSaveStep';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchAvatars } from '@/store/masters/thunks';
import { Color } from '@/theme/colors';
import { getStringLength } from '@/utils/text';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** In characters of full width. */
const WIDEST = 10;

/**
 * The box stops at 21 characters, while isTooWide is worked out separately from the text's width.
 * A name can therefore be typed that is too wide: it stays in the box, the border and the hint
 * turn red, and the user can shorten it.
 */
export const ProfileInitNickname = () => {
  const { nickname, setNickname, isTooWide, saving, onPressNext } = useInjection();
  // Guards both ways forward, the button and the keyboard's done key. Leaving it out of
  // onSubmitEditing would let an empty or too wide name be sent from the keyboard.
  const disabled = !nickname || isTooWide;
  return (
    <Page scroll header={<BasicHeader />} overlay={<LoadingOverlay visible={saving} />} style={styles.page}>
      <Picture decorative source={require('@/assets/images/attributes/pencil.png')} style={styles.picture} />
      <Text role="heading" type="Sys/Title4" color="GREY_900" textAlign="center">
        {Translator.t('attrs.main.whatYourName')}
      </Text>
      <View style={styles.field}>
        <TextBox
          autoFocus
          height={48}
          maxLength={21}
          returnKeyType="done"
          value={nickname}
          placeholder={Translator.t('attrs.main.enterNickname')}
          customContainerStyle={isTooWide && styles.tooWide}
          onChangeText={setNickname}
          onSubmitEditing={disabled ? undefined : onPressNext}
        />
        <Text type="Sys/Caption" color={isTooWide ? 'RED' : 'GREY_700'}>
          {Translator.t('attrs.main.validation')}
        </Text>
      </View>
      <Button type="primary" disabled={disabled} text={Translator.t('general.btn.next')} onClick={onPressNext} />
    </Page>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const saveStep = useSaveStep();
  const [oneAtATime, saving] = useOneAtATime();
  // The stored name only fills the box at first. Later changes in the store do not overwrite what
  // the user is typing.
  const [nickname, setNickname] = useState(useAppSelector(({ user }) => user.user.display_name));

  // For the last step.
  useEffect(() => {
    // Asked for two steps early, so that the list has time to arrive. The segment step asks again
    // if it is still empty.
    dispatch(fetchAvatars());
  }, [dispatch]);

  return {
    nickname,
    setNickname,
    saving,
    isTooWide: getStringLength(nickname) > WIDEST,
    // The event is logged on each accepted press, before the outcome of the save is known. If
    // saving fails, goOn is not called and the screen stays as it is, with the typed name still in
    // the box.
    onPressNext: () =>
      oneAtATime(() => {
        logEvent('goto_next', { next: 'segment' });
        return saveStep({ displayName: nickname }, () => navigation.navigate('profile/init/segment'));
      }),
  };
};

const styles = StyleSheet.create({
  page: { gap: 24, padding: 24 },
  picture: { alignSelf: 'center', width: 72, height: 72 },
  field: { gap: 8 },
  tooWide: { borderColor: Color.RED },
});
