import { QrLink } from '@/components/links/QrLink';
import { Text } from '@/components/Text';
import { logEvent } from '@/platform/analytics';
import type { PlanRecord } from '@/store/plan/records';
import { PILVO_WEB } from '@/utils/urls';

export const LinkShare = ({ plan }: { plan: PlanRecord }) => (
  <>
    {!!plan.title && (
      <Text role="heading" type="Sys/Headline1" color="GREY_900" textAlign="center" numberOfLines={2}>
        {plan.title}
      </Text>
    )}
    <QrLink
      url={`${PILVO_WEB}/plans/${plan.extId}`}
      logCopy={() => logEvent('plan_copy', { plan_id: plan.id })}
      logShare={() => logEvent('plan_share', { plan_id: plan.id })}
    />
  </>
);
