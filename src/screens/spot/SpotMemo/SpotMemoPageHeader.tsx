import { useStore } from 'react-redux';
import { CancelSaveHeader } from '@/components/headers/CancelSaveHeader';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { useDiscardQuestion } from '@/components/page/useDiscardQuestion';
import { Translator } from '@/i18n/Translator';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectSpotMemo, selectTypedMemo } from '@/store/spotMemo/selectors';
import { updateMemo } from '@/store/spotMemo/thunks';
import type { RootState } from '@/store/rootReducer';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** `disabled` while the stored memo is not known yet. */
export const SpotMemoPageHeader = ({ disabled }: { disabled: boolean }) => {
  const { saving, onPressBack, onPressSave } = useInjection(disabled);
  return (
    <CancelSaveHeader
      title={Translator.t('spot.main.memo')}
      disabled={disabled}
      busy={saving}
      onPressBack={onPressBack}
      onPressSave={onPressSave}
    />
  );
};

const useInjection = (disabled: boolean) => {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { key, params } = useAppRoute<'spot/memo'>();
  const memo = useAppSelector((state) => selectTypedMemo(state, key));
  const stored = useAppSelector((state) => selectSpotMemo(state, params.spotId)?.memo ?? '');
  const [oneAtATime, saving] = useOneAtATime();
  const [leave, askToLeave] = useDiscardQuestion(!disabled && memo !== stored, saving, {
    question: [Translator.t('general.text.confirmDiscardAndBack')],
  });

  return {
    saving,
    onPressBack: () => (memo ? askToLeave() : leave()),
    onPressSave: () =>
      oneAtATime(async () => {
        if (!(await dispatch(updateMemo(params.spotId, memo)))) return;
        // What was typed while the request ran is not saved yet.
        if (selectTypedMemo(store.getState(), key) === memo) leave();
        AlertHelper.show('info', Translator.t('spot.addMemo.notesSaved'));
      }),
  };
};
