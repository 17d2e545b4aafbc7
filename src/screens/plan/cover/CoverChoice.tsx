import { View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { CoverPreview } from '@/screens/plan/cover/CoverPreview';
import { PlanTemplateImageCard } from '@/screens/plan/cover/PlanTemplateImageCard';
import { useLaunchLibrary } from '@/screens/plan/cover/useLaunchLibrary';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions as incomingPhotos, selectArePhotosComing } from '@/store/incomingPhotos/slice';
import { actions, PLAN_FORM } from '@/store/plan/planForm/slice';
import { selectCoverImages, type CoverTemplateItem } from '@/store/plan/selectors';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { eachSlice } from '@/utils/lists';

/** The cover of the plan form and the ways to another one. `present` is shown while the form holds none. */
export const CoverChoice = ({ present }: { present?: string }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const cover = useAppSelector(({ plan }) => plan.planForm.coverImage);
  const templates = useAppSelector(selectCoverImages);
  const launchLibrary = useLaunchLibrary();
  // None is chosen then, so that each can be pressed to win over the photo.
  const isPhotoComing = useAppSelector((state) => selectArePhotosComing(state, PLAN_FORM));
  const chosenId = !isPhotoComing && cover?.type === 'template' ? cover.id : undefined;

  function choose(template: CoverTemplateItem) {
    dispatch(incomingPhotos.drop(PLAN_FORM));
    dispatch(actions.setCoverImage({ type: 'template', ...template }));
  }

  return (
    <View>
      <CoverPreview uri={cover?.uri ?? present} />
      <BorderButton
        type="info"
        text={Translator.t('general.text.uploadPhoto')}
        containerStyle={styles.upload}
        textStyle={styles.uploadText}
        onClick={launchLibrary}
      />
      <Text type="Sys/Caption" color="GREY_700" textAlign="center" style={styles.hint}>
        {Translator.t('plan.common.editPlan.selectFromAList')}
      </Text>
      <View role="radiogroup" style={styles.grid}>
        {eachSlice(templates, 3).map((row) => (
          <View key={row[0]!.id} style={styles.row}>
            {row.map((item) => (
              <PlanTemplateImageCard
                key={item.id}
                item={item}
                selected={item.id === chosenId}
                style={styles.card}
                onPress={choose}
              />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
};

const GAP = 3;

const useStyles = () => {
  const { fontSize } = useTheme();
  const { width } = useAppSize();
  return createStyle({
    upload: { alignSelf: 'center', minWidth: 150, minHeight: 32, marginTop: 16, borderRadius: 16 },
    uploadText: fontSize['Sys/Caption-Emphasis'],
    hint: { marginTop: 24, marginBottom: 12 },
    grid: { gap: GAP },
    row: { flexDirection: 'row', gap: GAP },
    card: { width: (width - 2 * GAP) / 3 },
  });
};
