import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BusyIcon } from '@/components/BusyIcon';
import { BackCircleButton } from '@/components/buttons/BackCircleButton';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { DangerButton } from '@/screens/plan/DangerButton';
import { LinkShare } from '@/screens/plan/QRShare/LinkShare';
import { PermissionRow } from '@/screens/plan/QRShare/PermissionRow';
import { useAlertPlanAccessErrorAndBack } from '@/screens/plan/useAlertPlanAccessErrorAndBack';
import { useFirstLoad } from '@/screens/plan/useFirstLoad';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchPlanDetail } from '@/store/plan/detail/thunks';
import { resetPlan } from '@/store/plan/mypilvo/thunks';
import { selectIsOwner, selectPlan } from '@/store/plan/selectors';
import { createStyle, useTheme } from '@/theme/theme';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** A plan's link, to be scanned, copied or sent. The owner also decides here what it is good for. */
export const QRShare = () => {
  const styles = useStyles();
  const { plan, isOwner, isResetting, onPressResetUrl } = useInjection();
  return (
    <Page ground="GREY_100" safe="none" overlay={<BackCircleButton style={styles.back} />}>
      <Picture decorative source={plan?.heroImage} style={styles.cover} />
      {plan && (
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.card}>
            <LinkShare plan={plan} />
            {isOwner && <PermissionRow plan={plan} />}
          </View>
          {isOwner && (
            <DangerButton
              Icon={isResetting ? BusyIcon : undefined}
              text="plan.common.sharePlan.resetPlanURL"
              onPress={onPressResetUrl}
            />
          )}
        </ScrollView>
      )}
    </Page>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const { planId } = useAppRoute<'plan/qr-share'>().params;
  const { tellFailure } = useAlertPlanAccessErrorAndBack(planId);
  const [oneAtATime, isResetting] = useOneAtATime();

  useFirstLoad(
    planId,
    () => dispatch(fetchPlanDetail(planId)),
    (outcome) => outcome !== 'ok' && tellFailure(outcome),
  );

  async function reset() {
    logEvent('plan_reset', { name: 'execute', plan_id: planId });
    const outcome = await dispatch(resetPlan(planId));
    if (outcome === 'ok') AlertHelper.show('info', Translator.t('plan.common.sharePlan.doneResetURL'));
    else tellFailure(outcome);
  }

  return {
    plan: useAppSelector((state) => selectPlan(state, planId)),
    isOwner: useAppSelector((state) => selectIsOwner(state, planId)),
    isResetting,
    onPressResetUrl() {
      logEvent('plan_reset', { name: 'click', plan_id: planId });
      const text = Translator.t('plan.common.sharePlan.resetPlanURL');
      alert(text, Translator.t('plan.common.sharePlan.newURL'), [
        { text, style: 'destructive', onPress: () => oneAtATime(reset) },
        { text: Translator.t('general.btn.cancel'), style: 'cancel' },
      ]);
    },
  };
};

const useStyles = () => {
  const { color, radius } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  return createStyle({
    cover: { position: 'absolute', width: '100%', height: 160 + top, backgroundColor: color.GREY_200 },
    back: { position: 'absolute', top: 16 + top, left: 16 },
    content: { gap: 12, paddingTop: 72 + top, paddingBottom: 24 + bottom, paddingHorizontal: 24 },
    card: {
      gap: 16,
      padding: 20,
      borderRadius: radius.medium,
      backgroundColor: color.GREY_50,
      boxShadow: '0 2px 12px rgba(0,0,0,0.1)',
    },
  });
};
