/*
 * Binds one text box to the title in the schedule form of the store. Typing dispatches the new
 * text, and the box then shows what the store holds, so no copy is kept here.
 */
import { TextBox } from '@/components/forms/TextBox';
import { Translator } from '@/i18n/Translator';
import { MARGIN } from '@/screens/plan/PlanScheduleEdit/form/Section';
import { useField } from '@/screens/plan/PlanScheduleEdit/useField';
import { useAppDispatch } from '@/store/hooks';
import { actions } from '@/store/plan/scheduleForm/slice';
import { createStyle } from '@/theme/theme';

export const LONGEST_TITLE = 100;

export const Title = () => {
  const dispatch = useAppDispatch();
  const title = useField('title');
  // The delete button goes through here as well, with an empty text, which in turn hides that
  // button.
  const setTitle = (text: string) => dispatch(actions.setScheduleTitle(text));
  return (
    <TextBox
      value={title}
      height={48}
      maxLength={LONGEST_TITLE}
      returnKeyType="done"
      placeholder={Translator.t('plan.addSched.addSched.titleEx')}
      showDeleteButton={!!title}
      customContainerStyle={styles.box}
      customTextContainerStyle={styles.text}
      onChangeText={setTitle}
      onPressDelete={() => setTitle('')}
    />
  );
};

const styles = createStyle({ box: { marginHorizontal: MARGIN }, text: { fontSize: 16 } });
