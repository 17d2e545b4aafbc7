import { TextBox } from '@/components/forms/TextBox';
import { SpokenText } from '@/components/SpokenText';
import { Translator } from '@/i18n/Translator';
import { Section } from '@/screens/plan/PlanScheduleEdit/form/Section';
import { useField } from '@/screens/plan/PlanScheduleEdit/useField';
import { useAppDispatch } from '@/store/hooks';
import { actions } from '@/store/plan/scheduleForm/slice';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

export const LONGEST_MEMO = 1000;

export const Memo = () => {
  const dispatch = useAppDispatch();
  const memo = useField('memo');
  const isTooLong = memo.length > LONGEST_MEMO;
  return (
    <Section title="spot.main.memo">
      <TextBox
        multiline
        value={memo}
        height={157}
        textAlignVertical="top"
        placeholder={Translator.t('plan.addSched.addSched.letsNote')}
        customContainerStyle={isTooLong && styles.tooLong}
        onChangeText={(text) => dispatch(actions.setScheduleMemo(text))}
      />
      {isTooLong && (
        <SpokenText type="Sys/Caption" color="RED">
          1000文字以内にしてください
        </SpokenText>
      )}
    </Section>
  );
};

const styles = createStyle({ tooLong: { borderColor: Color.RED } });
