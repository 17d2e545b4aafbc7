import type { Failure } from '@/api/failure';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchMyPlans } from '@/store/plan/mypilvo/thunks';
import { removeMember } from '@/store/planMembers/thunks';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

type Options = {
  /** The screens log it under different names. */
  event: 'left_plan_member' | 'remove_plan_member';
  onLeft: () => void;
  onFailure: (failure: Failure) => void;
};

/** Gives a function that asks the user whether they want to stop being a member of the plan, and sees to it. */
export function useLeavePlan(planId: number, { event, onLeft, onFailure }: Options) {
  const dispatch = useAppDispatch();
  const showActionSheet = useActionSheet();
  const userId = useAppSelector(({ user }) => user.user.id);
  const [oneAtATime] = useOneAtATime();

  async function leavePlan() {
    logEvent(event, { plan_id: planId, uesr_id: userId });
    const outcome = await dispatch(removeMember(planId, userId));
    if (outcome !== 'ok') return onFailure(outcome);
    AlertHelper.show('info', Translator.t('plan.common.leftMemberMessage'));
    dispatch(fetchMyPlans(1));
    onLeft();
  }

  return () =>
    showActionSheet(
      [{ text: Translator.t('plan.common.leaveMember'), destructive: true, onPress: () => oneAtATime(leavePlan) }],
      { title: Translator.t('plan.common.confirmLeaveMember') },
    );
}
