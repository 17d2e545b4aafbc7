import { ArrowRightIcon, FriendsIcon, PlusIcon, RemoveUserIcon, TrashIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { accessLooks } from '@/screens/plan/access/AccessBadge';
import { PlanEditPermissionModal } from '@/screens/plan/access/PlanEditPermissionModal';
import { useChangeAccessLevel } from '@/screens/plan/access/useChangeAccessLevel';
import { useLeavePlan } from '@/screens/plan/access/useLeavePlan';
import { DangerButton } from '@/screens/plan/DangerButton';
import { SettingGroup, SettingRow } from '@/screens/plan/PlanCoverEdit/SettingRow';
import { useAlertPlanAccessErrorAndBack } from '@/screens/plan/useAlertPlanAccessErrorAndBack';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { deletePlan } from '@/store/plan/mypilvo/thunks';
import { accessLevels, type PlanRecord } from '@/store/plan/records';
import { selectIsOwner } from '@/store/plan/selectors';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { AlertHelper } from '@/utils/AlertHelper';
import type { OneAtATime } from '@/utils/useOneAtATime';

type Props = {
  plan: PlanRecord;
  /** The `leave` of the page's `useDiscardQuestion`. */
  leave: (move: () => void) => void;
  oneAtATime: OneAtATime;
};

/** Who takes part in the plan, and the ways to end it or one's part in it. */
export const PlanControls = (props: Props) => {
  const { accessLv, isMember } = props.plan;
  const { isOwner, permission, onPressMembers, onPressAddSchedule, onPressDelete, onPressLeave } = useInjection(props);
  const arrow = <ArrowRightIcon style={styles.arrow} />;
  return (
    <>
      <SettingGroup>
        {isOwner && (
          <SettingRow
            Icon={accessLooks[accessLv].Icon}
            label="plan.common.edittingPermission"
            onPress={permission.openModal}
          >
            <Text type="Sys/Caption" color="GREY_700" textAlign="right" style={styles.level}>
              {Translator.t(accessLevels[accessLv].label)}
            </Text>
            {arrow}
          </SettingRow>
        )}
        {accessLv !== 'private' && (
          <SettingRow Icon={FriendsIcon} label="plan.common.editMembers" onPress={onPressMembers}>
            {arrow}
          </SettingRow>
        )}
        <SettingRow Icon={PlusIcon} label="plan.common.editPlan.addSchedule" onPress={onPressAddSchedule} />
      </SettingGroup>
      {isOwner && <DangerButton Icon={TrashIcon} text="mypilvo.planTab.deletePlan" onPress={onPressDelete} />}
      {!isOwner && isMember && (
        <DangerButton Icon={RemoveUserIcon} text="plan.common.leaveMember" onPress={onPressLeave} />
      )}
      <PlanEditPermissionModal accessLv={accessLv} {...permission.modal} />
    </>
  );
};

const useInjection = ({ plan: { id: planId }, leave, oneAtATime }: Props) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const showActionSheet = useActionSheet();
  const { tellFailure, openPlanList } = useAlertPlanAccessErrorAndBack(planId, leave);

  async function remove() {
    logEvent('delete_plan', { name: 'execute', plan_id: planId });
    const outcome = await dispatch(deletePlan(planId));
    if (outcome === 'ok') AlertHelper.show('info', Translator.t('mypilvo.planTab.deletedPlan'));
    else AlertHelper.show('error', 'しおりの削除に失敗しました');
    openPlanList();
  }

  return {
    isOwner: useAppSelector((state) => selectIsOwner(state, planId)),
    permission: useChangeAccessLevel(planId, tellFailure),
    onPressLeave: useLeavePlan(planId, {
      event: 'left_plan_member',
      onLeft: openPlanList,
      onFailure: tellFailure,
      oneAtATime,
    }),
    onPressMembers() {
      logEvent('click_edit_member', { plan_id: planId });
      navigation.navigate('plan/members', { planId });
    },
    onPressAddSchedule() {
      logEvent('plan_sched_add', { plan_id: planId });
      navigation.navigate('plan/schedule/edit', { type: 'new', planId, from: 'cover', resetStackNumsWhenSubmit: 2 });
    },
    onPressDelete() {
      logEvent('delete_plan', { name: 'click', plan_id: planId });
      showActionSheet(
        [{ text: Translator.t('mypilvo.planTab.deletePlan'), destructive: true, onPress: () => oneAtATime(remove) }],
        { title: Translator.t('plan.common.editPlan.confirmDelete') },
      );
    },
  };
};

const styles = createStyle({
  level: { flexShrink: 1 },
  arrow: { width: 16, height: 16, color: Color.GREY_600 },
});
