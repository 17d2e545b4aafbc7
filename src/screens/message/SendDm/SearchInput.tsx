import { Keyboard } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { TextBox } from '@/components/forms/TextBox';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/ui/sendDmModal/slice';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

export const SearchInput = () => {
  const dispatch = useAppDispatch();
  const text = useAppSelector(({ ui }) => ui.sendDmModal.searchText);
  const placeholder = Translator.t('general.text.searchByNameOrID');
  const empty = () => dispatch(actions.setSearchText(''));
  const cancel = () => {
    empty();
    Keyboard.dismiss();
  };
  return (
    <RowColumn style={styles.row}>
      <TextBox
        iconType="search"
        value={text}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        maxLength={40}
        autoCorrect={false}
        enterKeyHint="done"
        showDeleteButton={!!text}
        customContainerStyle={styles.field}
        onChangeText={(typed) => dispatch(actions.setSearchText(typed))}
        onPressDelete={empty}
        onSubmitEditing={empty}
      />
      {!!text && (
        <Touchable hitSlop={10} onPress={cancel}>
          <Text type="Sys/Body3" color="GREY_800">
            {Translator.t('general.btn.cancel')}
          </Text>
        </Touchable>
      )}
    </RowColumn>
  );
};

const styles = createStyle({
  row: { gap: 12, paddingHorizontal: 16 },
  field: { height: 40, borderWidth: 0, borderRadius: 20, backgroundColor: Color.GREY_100 },
});
