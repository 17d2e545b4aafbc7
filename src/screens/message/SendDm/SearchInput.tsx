import { SearchField } from '@/components/forms/SearchField';
import { Translator } from '@/i18n/Translator';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/ui/sendDmModal/slice';

export const SearchInput = () => {
  const dispatch = useAppDispatch();
  const text = useAppSelector(({ ui }) => ui.sendDmModal.searchText);
  const setText = (typed: string) => dispatch(actions.setSearchText(typed));
  return (
    <SearchField
      value={text}
      placeholder={Translator.t('general.text.searchByNameOrID')}
      maxLength={40}
      enterKeyHint="done"
      showsCancel={!!text}
      onChangeText={setText}
      onSubmitEditing={() => setText('')}
    />
  );
};
