import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { AccessBadge } from '@/screens/plan/access/AccessBadge';
import { PlanEditPermissionModal } from '@/screens/plan/access/PlanEditPermissionModal';
import { useChangeAccessLevel } from '@/screens/plan/access/useChangeAccessLevel';
import { useAlertPlanAccessErrorAndBack } from '@/screens/plan/useAlertPlanAccessErrorAndBack';
import { accessLevels, type PlanRecord } from '@/store/plan/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

export const PermissionRow = ({ plan: { id, accessLv } }: { plan: PlanRecord }) => {
  const { tellFailure } = useAlertPlanAccessErrorAndBack(id);
  const { openModal, modal } = useChangeAccessLevel(id, tellFailure);
  return (
    <View style={styles.section}>
      <Text type="Sys/Caption" color="GREY_700" textAlign="center">
        {Translator.t('plan.common.edittingPermissionThisPlan')}
      </Text>
      <Touchable style={styles.row} onPress={openModal}>
        <AccessBadge level={accessLv} />
        <Text type="Sys/Headline3" color="GREY_900" style={styles.level}>
          {Translator.t(accessLevels[accessLv].label)}
        </Text>
        <View style={styles.pill}>
          <Text type="Sys/Caption-Emphasis" color="GREY_800">
            {Translator.t('general.btn.change')}
          </Text>
        </View>
      </Touchable>
      <PlanEditPermissionModal accessLv={accessLv} {...modal} />
    </View>
  );
};

const styles = createStyle({
  section: { gap: 8, paddingTop: 16, borderTopWidth: 1, borderColor: Color.GREY_200 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 60,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Color.GREY_300,
  },
  level: { flex: 1 },
  pill: { paddingVertical: 6, paddingHorizontal: 12, borderRadius: 14, backgroundColor: Color.GREY_100 },
});
