import { View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { PagedList } from '@/components/lists/PagedList';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { LoadingOverlay } from '@/components/overlays/LoadingOverlay';
import { Page } from '@/components/page/Page';
import { Translator } from '@/i18n/Translator';
import { MemberRow } from '@/screens/plan/PlanMembers/MemberRow';
import { PermissionBanner } from '@/screens/plan/PlanMembers/PermissionBanner';
import { PlanMembersHeader } from '@/screens/plan/PlanMembers/PlanMembersHeader';
import { useInjection } from '@/screens/plan/PlanMembers/useInjection';
import { createStyle } from '@/theme/theme';

/** The people of a plan, the owner first. */
export const PlanMembers = () => {
  const { planId } = useAppRoute<'plan/members'>().params;
  const { members, paging, isEdit, isShowJoin, busy, onPressRemoveMember, onPressJoin } = useInjection(planId);
  return (
    <Page
      safe="both"
      header={<PlanMembersHeader planId={planId} />}
      footer={
        isShowJoin && (
          <View style={styles.footer}>
            <Button type="primary" text={Translator.t('plan.common.joinMembers')} onClick={onPressJoin} />
          </View>
        )
      }
    >
      <PagedList
        paging={paging}
        items={members}
        keyOf={({ _id }) => _id}
        header={<PermissionBanner planId={planId} />}
        renderItem={(member) => (
          <MemberRow member={member} isEdit={isEdit} onPressRemove={() => onPressRemoveMember(member)} />
        )}
      />
      <LoadingOverlay visible={busy} />
    </Page>
  );
};

const styles = createStyle({ footer: { padding: 16 } });
