import { useState } from 'react';
import type { Failure } from '@/api/failure';
import { useLateClose } from '@/components/overlays/useLateClose';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch } from '@/store/hooks';
import { updateAccessLevel } from '@/store/plan/mypilvo/thunks';
import type { PlanAccessLevel } from '@/store/plan/records';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** Changes who may edit a plan. `modal` is for a screen that lets the owner choose in `PlanEditPermissionModal`. */
export function useChangeAccessLevel(planId: number, tellFailure: (failure: Failure) => void) {
  const dispatch = useAppDispatch();
  const [oneAtATime, saving] = useOneAtATime();
  const [visible, setVisible] = useState(false);
  const onClose = () => setVisible(false);
  const lateClose = useLateClose(visible, onClose);

  const changeAccessLevel = (level: PlanAccessLevel) =>
    oneAtATime(async () => {
      const close = lateClose();
      logEvent('change_plan_permit', { plan_id: planId, value: level });
      const outcome = await dispatch(updateAccessLevel(planId, level));
      close();
      if (outcome === 'ok') AlertHelper.show('info', Translator.t('plan.common.permissionChanged'));
      else tellFailure(outcome);
    });

  return {
    changeAccessLevel,
    saving,
    openModal: () => setVisible(true),
    modal: { visible, saving, onClose, onChangeAccessLv: changeAccessLevel },
  };
}
