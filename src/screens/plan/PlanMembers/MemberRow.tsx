import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { RemoveCircleIcon, ShieldIcon } from '@/components/icons';
import { Avatar } from '@/components/pictures/Avatar';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import type { PlanMember } from '@/store/plan/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = { member: PlanMember; isEdit: boolean; onPressRemove: () => void };

export const MemberRow = ({ member: { heroImage, displayName, role }, isEdit, onPressRemove }: Props) => (
  <View testID="member" style={styles.row}>
    <Avatar source={resizeImagePath(heroImage, 100)} size={44} />
    <View style={styles.texts}>
      <Text type="Sys/Headline3" color="GREY_900" numberOfLines={1}>
        {displayName || ' '}
      </Text>
      <RowColumn style={styles.role}>
        {role === 'owner' && <ShieldIcon style={styles.shield} />}
        <Text type="Sys/Caption" color="GREY_700">
          {Translator.t(`plan.common.role.${role}`)}
        </Text>
      </RowColumn>
    </View>
    {isEdit && role === 'member' && (
      <Touchable
        label={`${Translator.t('plan.common.removeMember')}: ${displayName}`}
        hitSlop={5}
        onPress={onPressRemove}
      >
        <RemoveCircleIcon style={styles.remove} />
      </Touchable>
    )}
  </View>
);

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 2 },
  role: { gap: 3 },
  shield: { width: 12, height: 12, color: Color.NAPLES_YELLOW_500 },
  remove: { width: 26, height: 26, color: Color.RED },
});
