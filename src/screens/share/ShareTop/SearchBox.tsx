/*
 * Keeps no text of its own: the field shows what the store holds, and each change goes straight
 * back there, so a reset in the store also empties the field.
 */
import { SearchField } from '@/components/forms/SearchField';
import { Translator } from '@/i18n/Translator';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/share/slice';

/** Writes the text that all three lists search for. */
export const SearchBox = () => {
  const dispatch = useAppDispatch();
  return (
    <SearchField
      value={useAppSelector(({ share }) => share.basic.searchText)}
      placeholder={Translator.t('general.text.searchByNameOrID')}
      onChangeText={(text) => dispatch(actions.setSearchText(text))}
    />
  );
};
