import { BorderButton } from '@/components/buttons/BorderButton';
import { Button } from '@/components/buttons/Button';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { usePlaceChoice } from '@/screens/plan/usePlaceChoice';
import type { ScheduleFormPlace } from '@/store/plan/scheduleForm/records';
import { placeOfResult } from '@/store/plan/searchPlaces/places';
import { createStyle, useTheme } from '@/theme/theme';

export type Choice = {
  text: string;
  /** Without a place when the spot couldn't be fetched, of which the user has been told. */
  onChosen: (place?: ScheduleFormPlace) => void;
};

type Props = {
  selectedId?: number;
  /** Nothing for who may not add an item. */
  choice?: Choice;
};

/** What can be done with the selected spot. */
export const ControlButtons = ({ selectedId, choice }: Props) => {
  const navigation = useAppNavigation();
  const { choosePlace, busy } = usePlaceChoice();
  const disabled = selectedId === undefined;
  const styles = useStyles(disabled);

  function onPressDetail() {
    // Pushed: returning to a spot's page beneath the editor would close the form.
    if (!disabled && navigation.isFocused()) navigation.push('spot/main', { spotId: selectedId });
  }

  return (
    <ButtonBar style={styles.bar}>
      <BorderButton
        bold
        disabled={disabled}
        text={Translator.t('plan.addSched.selectMySpot.details')}
        containerStyle={[styles.details, !choice && styles.wide]}
        textStyle={styles.detailsText}
        onClick={onPressDetail}
      />
      {choice && (
        <Button
          type="primary"
          disabled={disabled}
          text={choice.text}
          busy={busy}
          containerStyle={styles.wide}
          onClick={() => !disabled && choosePlace(() => placeOfResult(selectedId), choice.onChosen)}
        />
      )}
    </ButtonBar>
  );
};

const useStyles = (disabled: boolean) => {
  const { color } = useTheme();
  return createStyle({
    bar: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: color.GREY_50 },
    details: {
      minWidth: 100,
      minHeight: 48,
      paddingHorizontal: 2,
      borderColor: disabled ? color.GREY_300 : color.ORIENTAL_BLUE_500,
    },
    detailsText: { color: disabled ? color.GREY_500 : color.ORIENTAL_BLUE_700 },
    wide: { flex: 1, minHeight: 48 },
  });
};
