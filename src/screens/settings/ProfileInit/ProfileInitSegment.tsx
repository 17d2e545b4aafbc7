/*
 * Asks for gender and age group with a single press: every button stands for one pair of the two.
 * A press stores the pair through useSaveStep and then moves on to the avatar step, while the link
 * at the bottom moves on without storing anything. The name stored by then is read back for the
 * greeting. The screen also makes sure that the avatars of the next step have been asked for.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Touchable } from '@/components/buttons/Touchable';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { ageOptions, GenderTypes } from '@/screens/settings/parts/personalOptions';
import { useSaveStep } from '@/screens/settings/ProfileInit/useSaveStep';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchAvatars } from '@/store/masters/thunks';
import { useOneAtATime } from '@/utils/useOneAtATime';

/**
 * Each gender serves as a key of GenderTypes and as the end of a translation key under
 * general.gender, so a new column needs an entry in both.
 */
const COLUMNS = [
  { gender: 'female', picture: require('@/assets/images/female.png') },
  { gender: 'male', picture: require('@/assets/images/male.png') },
] as const;

/**
 * An empty name leaves out the whole greeting line, its line break included, so the heading then
 * starts with the second text.
 */
export const ProfileInitSegment = () => {
  const { name, saving, onPressCard, onPressNoAnswer } = useInjection();
  return (
    <Page scroll safe="both" header={<BasicHeader />} overlay={<LoadingOverlay visible={saving} />} style={styles.page}>
      <Picture decorative source={require('@/assets/images/attributes/pentagon.png')} style={styles.picture} />
      <Text role="heading" type="Sys/Headline1" color="GREY_900" textAlign="center">
        {!!name && `${Translator.t('attrs.segment.helloWithName', { name })}\n`}
        {Translator.t('attrs.segment.tellMeMore')}
      </Text>
      <View style={styles.columns}>
        {COLUMNS.map(({ gender, picture }) => (
          <View key={gender} role="group" aria-label={Translator.t(`general.gender.${gender}`)} style={styles.column}>
            <Picture label={Translator.t(`general.gender.${gender}`)} source={picture} style={styles.picture} />
            {ageOptions().map(({ label, value }) => (
              <BorderButton
                bold
                key={value}
                type="info"
                text={label}
                onClick={() => onPressCard(GenderTypes[gender], value)}
              />
            ))}
          </View>
        ))}
      </View>
      <Touchable hitSlop={12} style={styles.noAnswer} onPress={onPressNoAnswer}>
        <Text underline type="Sys/Body3" color="GREY_700">
          {Translator.t('general.text.noAnswer')}
        </Text>
      </Touchable>
    </Page>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const saveStep = useSaveStep();
  const [oneAtATime, saving] = useOneAtATime();
  // Selects a boolean and not the list itself, so the screen renders again only when the list
  // turns from empty to filled or back.
  const lacksAvatars = useAppSelector(({ avatars }) => avatars.recordIds.length === 0);

  // Skips the request when the avatars are already there. If the request brings nothing,
  // lacksAvatars stays true and the effect does not run again, so there is no loop of retries
  // while the screen is open.
  useEffect(() => {
    if (lacksAvatars) dispatch(fetchAvatars());
  }, [dispatch, lacksAvatars]);

  // Shared by both ways forward. After a card it runs only if the save worked and this screen is
  // still in focus; after no answer it runs at once.
  const goOn = () => navigation.navigate('profile/init/avatar');
  return {
    name: useAppSelector(({ user }) => user.user.display_name),
    saving,
    // Both values go out in one update, so one is never sent without the other. The first comes
    // from the column, the second from the age option within it.
    onPressCard: (sex: number, segment: number) =>
      oneAtATime(() => {
        logEvent('goto_next', { next: 'avatar' });
        return saveStep({ sex, segment }, goOn);
      }),
    // Sends no update, so whatever the store holds for sex and segment stays as it was. With
    // nothing to wait for, it needs neither oneAtATime nor the overlay.
    onPressNoAnswer() {
      logEvent('goto_next', { next: 'avatar' });
      goOn();
    },
  };
};

const styles = StyleSheet.create({
  page: { gap: 20, padding: 24, paddingTop: 8 },
  picture: { alignSelf: 'center', width: 64, height: 64 },
  columns: { flexDirection: 'row', gap: 16 },
  column: { flex: 1, gap: 10 },
  noAnswer: { alignSelf: 'center' },
});
