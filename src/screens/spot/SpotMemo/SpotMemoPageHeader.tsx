import { useStore } from 'react-redux';
import { CancelSaveHeader } from '@/components/headers/CancelSaveHeader';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { useDiscardQuestion } from '@/components/page/useDiscardQuestion';
import { Translator } from '@/i18n/Translator';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectTypedMemo } from '@/store/spotMemo/selectors';
import { updateMemo } from '@/store/spotMemo/thunks';
import type { RootState } from '@/store/rootReducer';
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
  const store = useStore<RootState>();
  const navigation = useAppNavigation();
  const { key, params } = useAppRoute<'spot/memo'>();
  const memo = useAppSelector((state) => selectTypedMemo(state, key));
  const [oneAtATime, saving] = useOneAtATime();
  const leave = useDiscardQuestion(!!memo, saving, { brief: true });

  return {
    onPressBack: () => navigation.goBack(),
    onPressSave: () =>
      oneAtATime(async () => {
        if (!(await dispatch(updateMemo(params.spotId, memo)))) return;
        // What was typed while the request ran is not saved yet.
        if (selectTypedMemo(store.getState(), key) === memo) leave();
        AlertHelper.show('info', Translator.t('spot.addMemo.notesSaved'));
      }),
  };
};
