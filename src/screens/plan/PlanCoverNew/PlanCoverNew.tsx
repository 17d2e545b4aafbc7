import { useEffect } from 'react';
import { View } from 'react-native';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useDiscardQuestion } from '@/components/page/useDiscardQuestion';
import { CoverChoice } from '@/screens/plan/cover/CoverChoice';
import { OverviewText } from '@/screens/plan/cover/OverviewText';
import { PlanTitleText } from '@/screens/plan/cover/PlanTitleText';
import { FormPage } from '@/screens/plan/FormPage';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { photosAreIn } from '@/store/incomingPhotos/thunks';
import { reloadMyPlans } from '@/store/plan/mypilvo/thunks';
import { actions, PLAN_FORM } from '@/store/plan/planForm/slice';
import { createPlan } from '@/store/plan/planForm/thunks';
import { selectCoverImages } from '@/store/plan/selectors';
import { createStyle } from '@/theme/theme';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** A new plan begins with a title, an overview and a cover. */
export const PlanCoverNew = () => {
  const { overview, loading, onChangeTitle, onChangeOverview, onPressNext } = useInjection();
  return (
    <FormPage
      title="plan.common.createPlan.createPlan"
      saveText="general.btn.next"
      saving={loading}
      style={styles.form}
      onPressSave={onPressNext}
    >
      <View style={styles.texts}>
        <PlanTitleText onChangeText={onChangeTitle} />
        <OverviewText value={overview} onChangeText={onChangeOverview} />
      </View>
      <CoverChoice />
    </FormPage>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const overview = useAppSelector(({ plan }) => plan.planForm.overview);
  const hasCover = useAppSelector(({ plan }) => !!plan.planForm.coverImage);
  const [firstTemplate] = useAppSelector(selectCoverImages);
  const [oneAtATime, loading] = useOneAtATime();
  const [leave] = useDiscardQuestion(true, loading);

  useEffect(() => {
    dispatch(actions.clear());
    return () => void dispatch(actions.clear());
  }, [dispatch]);

  // The templates may arrive after the screen has opened.
  useEffect(() => {
    if (!hasCover && firstTemplate) dispatch(actions.setCoverImage({ type: 'template', ...firstTemplate }));
  }, [dispatch, hasCover, firstTemplate]);

  return {
    overview,
    loading,
    onChangeTitle: (title: string) => dispatch(actions.setTitle(title)),
    onChangeOverview: (text: string) => dispatch(actions.setOverview(text)),
    onPressNext: () =>
      oneAtATime(async () => {
        // The plan's screen has taken this one's place.
        if (!(await dispatch(photosAreIn(PLAN_FORM))) || !navigation.isFocused()) return;
        const planId = await dispatch(createPlan());
        if (!planId) return AlertHelper.show('error', 'しおりの作成に失敗しました');
        dispatch(reloadMyPlans());
        if (navigation.isFocused()) navigation.push('plan/main', { planId });
        leave();
      }),
  };
};

const styles = createStyle({
  form: { gap: 24, paddingTop: 16 },
  texts: { gap: 16, paddingHorizontal: 16 },
});
