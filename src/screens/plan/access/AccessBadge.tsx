import { View } from 'react-native';
import { BanCircleIcon, GlobalLineIcon, LockIcon } from '@/components/icons';
import type { PlanAccessLevel } from '@/store/plan/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** In the order in which the levels are offered. */
export const accessLooks = {
  private: { Icon: BanCircleIcon, ink: Color.CORAL_500, tint: Color.CORAL_25 },
  everyone: { Icon: GlobalLineIcon, ink: Color.ORIENTAL_BLUE_700, tint: Color.ORIENTAL_BLUE_25 },
  onlyMember: { Icon: LockIcon, ink: Color.NAPLES_YELLOW_600, tint: Color.NAPLES_YELLOW_25 },
} satisfies Record<PlanAccessLevel, object>;

export const AccessBadge = ({ level }: { level: PlanAccessLevel }) => {
  const { Icon, ink, tint } = accessLooks[level];
  return (
    <View style={[styles.badge, { backgroundColor: tint }]}>
      <Icon style={[styles.icon, { color: ink }]} />
    </View>
  );
};

const styles = createStyle({
  badge: { alignItems: 'center', justifyContent: 'center', width: 32, height: 32, borderRadius: 16 },
  icon: { width: 18, height: 18 },
});
