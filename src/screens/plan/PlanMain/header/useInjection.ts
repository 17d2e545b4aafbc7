import { useEffect, useEffectEvent, useState } from 'react';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { type MessageKey, Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectFirstPlace } from '@/store/plan/detail/selectors';
import { duplicatePlanByExtId, joinPlanMember, pinnedPlan, sortPlans, unpinnedPlan } from '@/store/plan/mypilvo/thunks';
import type { PlanRecord } from '@/store/plan/records';
import { AlertHelper, showErrorBanner } from '@/utils/AlertHelper';
import { dateFormat } from '@/utils/dates';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** "2024年5月1日〜5月3日"; nothing for a plan that isn't dated by the calendar. */
function periodOf(locale: string, { dateManageType, startDate, endDate }: PlanRecord) {
  if (dateManageType !== 'date' || !startDate) return '';
  const start = dateFormat(locale, startDate, 'yyyy年M月d日');
  return endDate && endDate !== startDate ? `${start}〜${dateFormat(locale, endDate, 'M月d日')}` : start;
}

export const useInjection = (plan: PlanRecord) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { planId, isZudorovoriz, isVelora, asksTo } = useAppRoute<'plan/main'>().params;
  const locale = useAppSelector(({ appParam }) => appParam.locale);
  const firstPlace = useAppSelector((state) => selectFirstPlace(state, planId));
  const [notice, setNotice] = useState<'howToEdit' | 'joined'>();
  const [oneAtATime, busy] = useOneAtATime();
  const [copyOnce, isCopying] = useOneAtATime();
  const event = { plan_id: planId };

  const onPressSave = () =>
    copyOnce(async () => {
      logEvent('save_plan', event);
      if ((await dispatch(duplicatePlanByExtId(plan.extId))) !== 'ok') return showErrorBanner();
      AlertHelper.show('info', Translator.t('plan.common.savePlan.savedInMyPage'));
    });

  const onPressJoin = () =>
    oneAtATime(async () => {
      logEvent('join_member', event);
      if ((await dispatch(joinPlanMember(planId))) !== 'ok') alert('メンバーに参加できませんでした');
      else if (navigation.isFocused()) setNotice('joined');
    });

  const askForLink = useEffectEvent(() => {
    const ask = (question: MessageKey, answer: MessageKey, onPress: () => void) =>
      alert(Translator.t(question), undefined, [
        { text: Translator.t('general.btn.cancel'), style: 'cancel' },
        { text: Translator.t(answer), onPress },
      ]);
    if (asksTo === 'copy') ask('plan.common.savePlan.saveCopyPlan', 'general.btn.duplicate', onPressSave);
    if (asksTo === 'join' && plan.accessLv === 'everyone' && !plan.isMember)
      ask('plan.common.joinMembers', 'general.btn.join', onPressJoin);
  });
  useEffect(() => askForLink(), []);

  return {
    travelPeriod: periodOf(locale, plan),
    isCopying,
    /** With joining, or for a member with the pin. */
    busy,
    notice,
    onCloseNotice: () => setNotice(undefined),

    onSetPin: () =>
      oneAtATime(async () => {
        const pins = !plan.isPinned;
        logEvent('plan_pinned', { ...event, action: pins });
        if ((await dispatch(pins ? pinnedPlan(planId) : unpinnedPlan(planId))) !== 'ok') return showErrorBanner();
        dispatch(sortPlans());
        if (pins) AlertHelper.show('info', Translator.t('plan.common.pinnedMessage'));
      }),

    onPressShare() {
      logEvent('plan_share', event);
      navigation.navigate('common', { screen: 'plan/qr-share', params: { planId } });
    },

    onPressMap() {
      logEvent('plan_map', event);
      const initialRegion = firstPlace && { latitude: firstPlace.latitude, longitude: firstPlace.longitude };
      navigation.navigate('plan/map', { planId, initialRegion, isZudorovoriz, isVelora });
    },

    onPressEdit() {
      if (!plan.isMember) return setNotice('howToEdit');
      logEvent('plan_edit', event);
      navigation.navigate('common', { screen: 'plan/cover/edit', params: { planId } });
    },

    onPressSave,
    onPressJoin,

    onPressMembers() {
      if (plan.accessLv === 'everyone' || plan.isMember) {
        logEvent('click_members', event);
        navigation.navigate('common', { screen: 'plan/members', params: { planId } });
      } else {
        logEvent('members_access_denied', event);
        alert(Translator.t('plan.common.memberErrorTitle'), Translator.t('plan.common.memberErrorMessage'));
      }
    },
  };
};
