/*
 * Draws the step in which a user picks a profile picture, by uploading a photo or by pressing one
 * of the listed avatars. The component keeps no state of its own: useAvatarStep holds the choice,
 * and each press goes to one of its handlers. The new preview and chosenId then come back through
 * the next render. Nothing is stored until the footer's button calls onPressDone.
 */
import { StyleSheet, View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { CameraIcon } from '@/components/icons';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { ProfileAvatar } from '@/screens/settings/parts/ProfileAvatar';
import { useAvatarStep } from '@/screens/settings/ProfileInit/useAvatarStep';
import { Color } from '@/theme/colors';
import { eachSlice } from '@/utils/lists';

/**
 * Avatars are laid out four to a row, but their spoken number counts through the whole list, not
 * the row: the second avatar of the second row has index 5 and is announced as 6.
 */
export const ProfileInitAvatar = () => {
  // The rest pattern gathers the handlers into on, so a handler added to the hook's result is
  // reachable here without touching this line.
  const { avatars, chosenId, preview, isPhotoComing, saving, ...on } = useAvatarStep();
  // Used twice, as the visible text and as the label of the radio group, so both stay the same.
  const listTitle = Translator.t('attrs.avatar.chooseTheList');
  return (
    <Page
      scroll
      safe="both"
      header={<BasicHeader />}
      footer={
        <Button
          type="primary"
          text={Translator.t('general.btn.done')}
          containerStyle={styles.done}
          onClick={on.onPressDone}
        />
      }
      overlay={<LoadingOverlay visible={saving} />}
      style={styles.page}
    >
      <Text role="heading" type="Sys/Title4" color="GREY_900">
        {Translator.t('attrs.avatar.setPhoto')}
      </Text>
      <ProfileAvatar size={110} uri={preview} isWaiting={isPhotoComing} />
      <BorderButton
        bold
        type="primary"
        text={Translator.t('general.text.uploadPhoto')}
        icon={<CameraIcon style={styles.camera} />}
        onClick={on.onPressUpload}
      />
      <Text type="Sys/Body3" color="GREY_700">
        {listTitle}
      </Text>
      <View role="radiogroup" aria-label={listTitle} style={styles.list}>
        {eachSlice(avatars, 4).map((row, index) => (
          <View key={index} style={styles.row}>
            {row.map((avatar) => (
              <Touchable
                key={avatar.id}
                role="radio"
                label={Translator.t('a11y.avatar', { number: avatars.indexOf(avatar) + 1 })}
                selected={avatar.id === chosenId}
                style={[styles.ring, avatar.id === chosenId && styles.chosen]}
                onPress={() => on.onPressAvatar(avatar)}
              >
                <ProfileAvatar size={64} uri={avatar.image} />
              </Touchable>
            ))}
          </View>
        ))}
      </View>
    </Page>
  );
};

/**
 * Each ring has its border of 2 from the start, only transparent, so choosing an avatar changes a
 * colour and moves nothing. Its radius of 34 is half the avatar's 64 plus that border.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 20, padding: 16 },
  camera: { marginRight: 6, color: Color.CORAL_400 },
  list: { gap: 8 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  ring: { borderRadius: 34, borderWidth: 2, borderColor: 'transparent' },
  chosen: { borderColor: '#000000' },
  done: { marginHorizontal: 24, marginVertical: 12 },
});
