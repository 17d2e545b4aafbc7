import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Header } from '@/components/headers/Header';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectPlan } from '@/store/plan/selectors';
import { actions } from '@/store/planMembers/slice';
import { createStyle } from '@/theme/theme';

export const PlanMembersHeader = ({ planId }: { planId: number }) => {
  const dispatch = useAppDispatch();
  const isMember = useAppSelector((state) => selectPlan(state, planId)?.isMember);
  const isEdit = useAppSelector(({ planMembers }) => planMembers.mode === 'edit');

  function toggle() {
    logEvent(isEdit ? 'done_edit_member' : 'edit_member', { plan_id: planId });
    dispatch(actions.setMode(isEdit ? 'default' : 'edit'));
  }

  return (
    <View>
      <Header title={Translator.t('plan.common.membersParticipating')} style={styles.bar} />
      {isMember && (
        <Touchable style={styles.button} onPress={toggle}>
          <Text type="Sys/Headline3" color={isEdit ? 'CORAL_400' : 'GREY_800'}>
            {Translator.t(isEdit ? 'general.btn.done' : 'general.btn.edit')}
          </Text>
        </Touchable>
      )}
    </View>
  );
};

const styles = createStyle({
  bar: { minHeight: 44 },
  button: { position: 'absolute', top: 0, right: 0, bottom: 0, justifyContent: 'center', paddingHorizontal: 16 },
});
