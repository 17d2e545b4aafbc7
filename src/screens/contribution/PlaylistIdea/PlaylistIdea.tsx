import { useState } from 'react';
import { Button } from '@/components/buttons/Button';
import { TextBox } from '@/components/forms/TextBox';
import { Header } from '@/components/headers/Header';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { ThanksModal } from '@/components/overlays/ThanksModal';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { OpenInstagramButton } from '@/screens/contribution/OpenInstagramButton';
import { actions } from '@/store/home/slice';
import { submitPlaylistIdea } from '@/store/home/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { createStyle } from '@/theme/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [oneAtATime, loading] = useOneAtATime();
  const [isShowedPostIdeaModal, setShowedPostIdeaModal] = useState(false);
  const ideaText = useAppSelector(({ home }) => home.playlists.ideaText);
  const setIdeaText = (text: string) => dispatch(actions.setIdeaText(text));

  const clearAndLeave = () => {
    setIdeaText('');
    navigation.goBackIfHere();
  };

  return {
    ideaText,
    loading,
    isShowedPostIdeaModal,
    setIdeaText,
    onPressSend: () =>
      oneAtATime(async () => {
        logEvent('click_send', { name: 'playlist-idea' });
        if (!(await dispatch(submitPlaylistIdea(ideaText)))) return;
        if (navigation.isFocused()) setShowedPostIdeaModal(true);
        // The text outlives the screen, and would wait there to be sent again.
        else setIdeaText('');
      }),
    onClosePostIdeaModal() {
      setShowedPostIdeaModal(false);
      clearAndLeave();
    },
    onPressBack() {
      if (!ideaText) return navigation.goBack();
      alert('前の画面に戻りますか？', '現在入力中の内容は破棄されます', [
        { text: Translator.t('general.btn.cancel'), style: 'cancel' },
        { text: 'OK', onPress: clearAndLeave },
      ]);
    },
  };
};

/** Suggests a playlist to the editors. */
export const PlaylistIdea = () => {
  const { ideaText, loading, isShowedPostIdeaModal, setIdeaText, ...on } = useInjection();
  const title = Translator.t('suggestMatome.title');
  return (
    <Page
      scroll
      safe="both"
      header={<Header title={title} onClickBack={on.onPressBack} />}
      overlay={<LoadingOverlay visible={loading} />}
      style={styles.body}
    >
      <Picture decorative source={require('@/assets/images/playlist-idea.svg')} style={styles.picture} />
      <Text color="GREY_900" style={styles.description}>
        {Translator.t('suggestMatome.description')}
      </Text>
      <Text color="GREY_700" style={styles.note}>
        {Translator.t('suggestSpot.reference')}
      </Text>
      <OpenInstagramButton style={styles.instagram} />
      <TextBox
        multiline
        height={157}
        textAlignVertical="top"
        accessibilityLabel={title}
        placeholder={Translator.t('suggestMatome.example')}
        value={ideaText}
        onChangeText={setIdeaText}
      />
      <Button
        type="primary"
        text={Translator.t('general.btn.send')}
        disabled={!ideaText}
        containerStyle={styles.send}
        onClick={on.onPressSend}
      />
      <ThanksModal
        visible={isShowedPostIdeaModal}
        title={Translator.t('suggestSpot.thanksModal.title')}
        paragraphs={[Translator.t('suggestMatome.thanksModal.description')]}
        onClose={on.onClosePostIdeaModal}
      />
    </Page>
  );
};

const styles = createStyle({
  body: { gap: 16, padding: 16 },
  picture: { alignSelf: 'center', width: 92, height: 101 },
  description: { fontSize: 13, lineHeight: 20 },
  note: { fontSize: 10, lineHeight: 15 },
  instagram: { alignSelf: 'flex-start', minHeight: 36, marginTop: -8 },
  send: { minHeight: 48 },
});
