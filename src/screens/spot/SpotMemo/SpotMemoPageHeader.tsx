import { usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { CancelSaveHeader } from '@/components/headers/CancelSaveHeader';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { usePageGuard } from '@/platform/usePageGuard';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateMemo } from '@/store/spotMemo/thunks';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** `disabled` while the stored memo is not known yet. */
export const SpotMemoPageHeader = ({ disabled }: { disabled: boolean }) => {
  const { onPressBack, onPressSave } = useInjection();
  return (
    <CancelSaveHeader
      title={Translator.t('spot.main.memo')}
      disabled={disabled}
      onPressBack={onPressBack}
      onPressSave={onPressSave}
    />
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { spotId } = useAppRoute<'spot/memo'>().params;
  const memo = useAppSelector(({ spotMemo }) => spotMemo.base.memo);
  const oneAtATime = useOneAtATime();
  const savedText = useRef<string>(undefined);

  usePageGuard(!!memo);
  // Asked on every way out: a swipe or the system's back button loses the text just as well.
  usePreventRemove(!!memo, ({ data: { action } }) => {
    const leave = () => {
      // The save may have closed the screen while the question was open.
      if (navigation.isFocused()) navigation.dispatch(action);
    };
    if (memo === savedText.current) return leave();
    alert(Translator.t('general.text.confirmDiscardAndBack'), undefined, [
      { text: Translator.t('general.btn.cancel'), style: 'cancel' },
      { text: 'OK', onPress: leave },
    ]);
  });

  return {
    onPressBack: () => navigation.goBack(),
    onPressSave: () =>
      oneAtATime(async () => {
        if (!(await dispatch(updateMemo(spotId, memo)))) {
          AlertHelper.show('error', Translator.t('alert.networkError'));
          return;
        }
        savedText.current = memo;
        navigation.goBackIfHere();
        AlertHelper.show('info', Translator.t('spot.addMemo.notesSaved'));
      }),
  };
};
