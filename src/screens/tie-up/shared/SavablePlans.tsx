import { useState } from 'react';
import type { TieUpPlanRef } from '@/api/operations/partnerPages';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { PlanCard } from '@/screens/tie-up/shared/PlanCard';
import { useLogThenOpen, type Opening } from '@/screens/tie-up/shared/useLogThenOpen';
import { useAppDispatch } from '@/store/hooks';
import { duplicatePlanByExtId } from '@/store/plan/mypilvo/thunks';
import { AlertHelper, showErrorBanner } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

type Props = Opening & {
  /** A slot that the document leaves empty has no card. */
  plans: (TieUpPlanRef | undefined)[];
  accent: string;
  ink?: string;
  events: { show: string; save: string };
};

/** Plans that can be opened, or copied into the user's own. */
export const SavablePlans = ({ plans, accent, ink, events, withStops }: Props) => {
  const open = useLogThenOpen({ withStops });
  const [copy, copied] = useCopyPlan(events.save);
  return plans.map(
    (plan, slot) =>
      plan && (
        <PlanCard
          key={slot}
          title={plan.title}
          tag={plan.tag}
          thumbnail={plan.hero_image}
          accent={accent}
          ink={ink}
          onPressShow={() => open.plan(plan.id, events.show)}
          isSaving={plan.ext_id === copied}
          onPressSave={() => copy(plan)}
        />
      ),
  );
};

/** One copy at a time, whichever card asks. Gives the function, and which plan it is copying. */
function useCopyPlan(event: string) {
  const dispatch = useAppDispatch();
  const [oneAtATime, isCopying] = useOneAtATime();
  const [latest, setLatest] = useState<string>();
  const copy = ({ id, ext_id }: TieUpPlanRef) =>
    oneAtATime(async () => {
      setLatest(ext_id);
      logEvent(event, { plan_id: id });
      if ((await dispatch(duplicatePlanByExtId(ext_id))) !== 'ok') return showErrorBanner();
      AlertHelper.show('info', Translator.t('plan.common.savePlan.savedInMyPage'));
    });
  return [copy, isCopying ? latest : undefined] as const;
}
