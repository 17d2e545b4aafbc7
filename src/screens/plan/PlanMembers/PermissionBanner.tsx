import { View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { RowColumn } from '@/components/RowColumn';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { AccessBadge } from '@/screens/plan/access/AccessBadge';
import { useChangeAccessLevel } from '@/screens/plan/access/useChangeAccessLevel';
import { useAlertPlanAccessErrorAndBack } from '@/screens/plan/useAlertPlanAccessErrorAndBack';
import { useAppSelector } from '@/store/hooks';
import { accessLevels } from '@/store/plan/records';
import { selectIsOwner, selectPlan } from '@/store/plan/selectors';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/** Lets the owner close the plan to newcomers once everybody is in, and open it again. */
export const PermissionBanner = ({ planId }: { planId: number }) => {
  const level = useAppSelector((state) => selectPlan(state, planId)?.accessLv);
  const isOwner = useAppSelector((state) => selectIsOwner(state, planId));
  const { tellFailure } = useAlertPlanAccessErrorAndBack(planId);
  const { changeAccessLevel, saving } = useChangeAccessLevel(planId, tellFailure);
  if (!isOwner || !level || level === 'private') return null;

  const isOpen = level === 'everyone';
  return (
    <RowColumn style={styles.banner}>
      {saving ? <Spinner size={32} /> : <AccessBadge level={level} />}
      <View style={styles.texts}>
        <Text type="Sys/Caption2" color="GREY_700">
          {Translator.t('plan.common.editablePeople')}
        </Text>
        <Text type="Sys/Headline3" color="GREY_900">
          {Translator.t(accessLevels[level].label)}
        </Text>
      </View>
      <Button
        type="primary"
        border={!isOpen}
        fontSize="Sys/Caption-Emphasis"
        text={Translator.t(isOpen ? 'plan.common.limitedCurrentMembers' : 'plan.common.changeToEveryone')}
        containerStyle={styles.button}
        textStyle={styles.buttonText}
        onClick={() => changeAccessLevel(isOpen ? 'onlyMember' : 'everyone')}
      />
    </RowColumn>
  );
};

const styles = createStyle({
  banner: { gap: 8, marginBottom: 8, padding: 16, borderBottomWidth: 1, borderColor: Color.GREY_200 },
  texts: { flex: 1, gap: 2 },
  button: { maxWidth: 130, minHeight: 36, paddingVertical: 2, paddingHorizontal: 10, borderRadius: 18 },
  buttonText: { flexShrink: 1, textAlign: 'center' },
});
