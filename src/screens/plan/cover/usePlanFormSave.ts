import { useState } from 'react';
import type { Failure } from '@/api/failure';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { logEvent } from '@/platform/analytics';
import { askAboutConflict } from '@/screens/plan/askAboutConflict';
import { useAppDispatch } from '@/store/hooks';
import { photosAreIn } from '@/store/incomingPhotos/thunks';
import { PLAN_FORM } from '@/store/plan/planForm/slice';
import { checkPlanCoverHasUpdate, fetchPlanCover, updatePlanCover } from '@/store/plan/planForm/thunks';

/** Saves a plan's title, overview and cover, asking first where another member has saved theirs since. */
export function usePlanFormSave(planId: number, tellFailure: (failure: Failure) => void) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [step, setStep] = useState<'asking' | 'updating'>();

  async function ask() {
    setStep('asking');
    const choice = await askAboutConflict('planUpdated');
    setStep(undefined);
    logEvent('plan_has_update', { plan_id: planId, item: choice === 'keep' ? 'overwrite' : choice });
    return choice;
  }

  async function update() {
    setStep('updating');
    const outcome = await dispatch(updatePlanCover(planId));
    setStep(undefined);
    if (outcome !== 'ok') tellFailure(outcome);
    return outcome === 'ok';
  }

  /** True once the form is done with: saved, or given up for the other member's version. */
  async function savePlanForm() {
    if (!(await dispatch(photosAreIn(PLAN_FORM)))) return false;
    const hasUpdate = await dispatch(checkPlanCoverHasUpdate(planId));
    // Whoever has left meanwhile has discarded the form, which may be another plan's by now.
    if (!navigation.isFocused()) return false;
    const choice = hasUpdate ? await ask() : 'keep';
    if (choice === 'keep') return update();
    if (choice === 'discard') dispatch(fetchPlanCover(planId));
    return choice === 'discard';
  }

  return { savePlanForm, step };
}
