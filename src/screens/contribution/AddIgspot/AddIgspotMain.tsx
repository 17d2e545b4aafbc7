import { useEffect } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { useClipboardImport } from '@/screens/contribution/AddIgspot/useClipboardImport';
import { OpenInstagramButton } from '@/screens/contribution/OpenInstagramButton';
import { StepTitle } from '@/screens/contribution/StepTitle';
import { useAppDispatch } from '@/store/hooks';
import { beginIgspot } from '@/store/igspotForm/thunks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

const howTo = [
  ['addIgspot.main.howTo1', require('@/assets/images/add-instagram-step1.svg')],
  ['addIgspot.main.howTo2', require('@/assets/images/add-instagram-step2.svg')],
] as const;

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  useEffect(() => {
    dispatch(beginIgspot());
  }, [dispatch]);
  return {
    ...useClipboardImport(),
    onPressSuggest() {
      logEvent('click_idea', { name: 'spot', from: 'add-instagram' });
      navigation.navigate('common', { screen: 'spot-idea', params: { from: 'add-instagram' } });
    },
  };
};

/** The first step: the user fetches a post's link from Instagram. */
export const AddIgspotMain = () => {
  const { loading, onPressPaste, onPressSuggest } = useInjection();
  return (
    <Page
      scroll={{ showsVerticalScrollIndicator: false }}
      header={<BasicHeader title={Translator.t('addIgspot.main.title')} />}
      overlay={<LoadingOverlay visible={loading} />}
    >
      <View style={styles.step}>
        <StepTitle title={Translator.t('addIgspot.main.step1')} />
        <View style={styles.howTo}>
          <Text type="Sys/Headline3" color="GREY_900">
            {Translator.t('addIgspot.main.howToImport')}
          </Text>
          {howTo.map(([text, picture]) => (
            <View key={text} style={styles.hint}>
              <Text type="Sys/Body3" color="GREY_900">
                {Translator.t(text)}
              </Text>
              <Picture decorative source={picture} style={styles.hintPicture} />
            </View>
          ))}
          <PasteHint onPress={onPressPaste} />
        </View>
        <Text type="Sys/Caption" color="GREY_700">
          {Translator.t('addIgspot.main.privateAccount')}
        </Text>
        <OpenInstagramButton style={styles.open} />
        <Touchable role="link" style={styles.suggest} onPress={onPressSuggest}>
          <Text underline type="Sys/Caption" color="GREY_700" textAlign="center">
            {Translator.t('addIgspot.main.clickHereIfSuggest')}
          </Text>
        </Touchable>
      </View>
      <Picture decorative source={require('@/assets/images/add-instagram-rectangle.svg')} style={styles.band} />
      <View style={styles.footer}>
        <Text type="Sys/Headline3" color="GREY_900" textAlign="center">
          {Translator.t('addIgspot.main.footerText1')}
        </Text>
        <Text type="Sys/Title4" color="CORAL_400" textAlign="center">
          {Translator.t('addIgspot.main.footerText2')}
        </Text>
        <Text type="Sys/Body3" color="GREY_900" textAlign="center">
          {Translator.t('addIgspot.main.footerText3')}
        </Text>
        <Picture decorative source={require('@/assets/images/add-instagram-description.svg')} style={styles.outcome} />
      </View>
    </Page>
  );
};

/** Plain text unless it can be pressed. */
const PasteHint = ({ onPress }: { onPress?: () => void }) => {
  const hint = (
    <Text underline={!!onPress} type="Sys/Body3" color="GREY_900">
      {Translator.t('addIgspot.main.howTo3')}
    </Text>
  );
  return onPress ? <Touchable onPress={onPress}>{hint}</Touchable> : hint;
};

const styles = createStyle({
  step: { gap: 12, padding: 16 },
  howTo: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: Color.GREY_100 },
  hint: { gap: 8 },
  hintPicture: { alignSelf: 'center', width: 180, height: 54 },
  open: { minHeight: 48, marginTop: 4 },
  suggest: { alignSelf: 'center', padding: 4 },
  band: { width: '100%', aspectRatio: 390 / 64, marginBottom: -1 },
  footer: { flexGrow: 1, gap: 8, padding: 16, paddingBottom: 32, backgroundColor: '#FFF3EF' },
  outcome: { width: '100%', aspectRatio: 358 / 273, marginTop: 8 },
});
