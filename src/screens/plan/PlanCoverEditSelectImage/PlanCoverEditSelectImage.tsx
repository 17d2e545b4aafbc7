import { RightCloseHeader } from '@/components/headers/RightCloseHeader';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Translator } from '@/i18n/Translator';
import { isIOS } from '@/platform/device';
import { CoverChoice } from '@/screens/plan/cover/CoverChoice';
import { useAppSelector } from '@/store/hooks';
import { selectPlan } from '@/store/plan/selectors';
import { createStyle } from '@/theme/theme';

/** Another cover for the form of the plan's settings, which saves it. */
export const PlanCoverEditSelectImage = () => {
  const { planId } = useAppRoute<'plan/cover/edit/select-image'>().params;
  const present = useAppSelector((state) => selectPlan(state, planId)?.heroImage);
  return (
    <Page
      // An iPhone's sheet begins below the notch.
      safe={isIOS ? 'none' : 'top'}
      scroll={{ showsVerticalScrollIndicator: false }}
      style={styles.form}
      header={<RightCloseHeader title={Translator.t('plan.common.editPlan.changeCoverImage')} style={styles.header} />}
    >
      <CoverChoice present={present} />
    </Page>
  );
};

const styles = createStyle({
  header: { height: 52, paddingTop: 8 },
  form: { paddingTop: 8, paddingBottom: 40 },
});
