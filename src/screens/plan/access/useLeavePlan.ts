import type { Failure } from '@/api/failure';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { reloadMyPlans } from '@/store/plan/mypilvo/thunks';
import { removeMember } from '@/store/planMembers/thunks';
import { AlertHelper } from '@/utils/AlertHelper';
import type { OneAtATime } from '@/utils/useOneAtATime';

type Options = {
  /** The screens log it under different names. */
  event: 'left_plan_member' | 'remove_plan_member';
  onLeft: () => void;
  onFailure: (failure: Failure) => void;
  /** The screen's own, so that nothing else is sent meanwhile. */
  oneAtATime: OneAtATime;
};

/** Gives a function that asks the user whether they want to stop being a member of the plan, and sees to it. */
export function useLeavePlan(planId: number, { event, onLeft, onFailure, oneAtATime }: Options) {
  const dispatch = useAppDispatch();
  const showActionSheet = useActionSheet();
  const userId = useAppSelector(({ user }) => user.user.id);

  async function leavePlan() {
    logEvent(event, { plan_id: planId, uesr_id: userId });
    const outcome = await dispatch(removeMember(planId, userId));
    if (outcome !== 'ok') return onFailure(outcome);
    AlertHelper.show('info', Translator.t('plan.common.leftMemberMessage'));
    dispatch(reloadMyPlans());
    onLeft();
  }

  return () =>
    showActionSheet(
      [{ text: Translator.t('plan.common.leaveMember'), destructive: true, onPress: () => oneAtATime(leavePlan) }],
      { title: Translator.t('plan.common.confirmLeaveMember') },
    );
}
