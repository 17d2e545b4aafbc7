import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { GlobalLineIcon, LockIcon, MoreIcon } from '@/components/icons';
import { Avatar } from '@/components/pictures/Avatar';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { accessLevels, type PlanRecord } from '@/store/plan/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';

/** As many as fit the narrowest phone with the two discs. From this many on the row hints at more. */
const MOST_AVATARS = 11;

/** Who may edit the plan. A visitor of somebody's private plan is told whose it is instead. */
export const AccessRow = ({ plan, onPress }: { plan: PlanRecord; onPress: () => void }) => {
  const { accessLv, members } = plan;
  if (accessLv === 'private') {
    if (plan.isMember) return null;
    return (
      <View pointerEvents="none" style={styles.owner}>
        <Avatar source={resizeImagePath(plan.userImage, 100)} size={20} />
        <Text type="Sys/Caption" color="GREY_800" numberOfLines={1} style={styles.ownerName}>
          {plan.userName || ' '}
        </Text>
      </View>
    );
  }

  const Level = accessLv === 'everyone' ? GlobalLineIcon : LockIcon;
  const label = `${Translator.t('plan.common.role.member')}: ${Translator.t(accessLevels[accessLv].label)}`;
  return (
    <Touchable label={label} hitSlop={6} style={styles.row} onPress={onPress}>
      <View style={[styles.disc, { zIndex: MOST_AVATARS + 1 }]}>
        <Level style={styles.icon} />
      </View>
      {members.slice(0, MOST_AVATARS).map(({ userId, heroImage }, index) => (
        <Picture
          key={userId}
          decorative
          source={resizeImagePath(heroImage, 100)}
          style={[styles.disc, styles.overlapped, { zIndex: MOST_AVATARS - index }]}
        />
      ))}
      {members.length >= MOST_AVATARS && (
        <View testID="more-members" style={[styles.disc, styles.overlapped]}>
          <MoreIcon style={styles.icon} />
        </View>
      )}
    </Touchable>
  );
};

const styles = createStyle({
  row: { flexDirection: 'row' },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Color.GREY_50,
    backgroundColor: Color.GREY_200,
  },
  overlapped: { marginLeft: -6 },
  icon: { width: 13, height: 13, color: Color.GREY_700 },
  owner: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '80%' },
  ownerName: { flexShrink: 1 },
});
