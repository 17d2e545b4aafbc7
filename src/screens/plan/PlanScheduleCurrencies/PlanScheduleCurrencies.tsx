import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { isIOS } from '@/platform/device';
import { CurrencySection } from '@/screens/plan/PlanScheduleCurrencies/CurrencySection';
import { SearchBox } from '@/screens/search/shared/SearchBox';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { CurrencyRecord } from '@/store/masters/records';
import { selectCurrencies } from '@/store/masters/selectors';
import { actions } from '@/store/plan/scheduleForm/slice';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { useAfterTyping } from '@/utils/useAfterTyping';

/** Picks the currency of the price in the editor. */
export const PlanScheduleCurrencies = () => {
  const { majorItems, minorItems, searchText, onChangeSearchText, onPressItem, onPressCancel } = useInjection();
  return (
    // An iPhone's sheet begins below the notch.
    <Page ground="GREY_100" safe={isIOS ? 'none' : 'top'}>
      <View style={styles.header}>
        <Text role="heading" type="Sys/Headline2(1st)" color="GREY_900">
          {Translator.t('plan.addSched.money.selectCurrency')}
        </Text>
      </View>
      <SearchBox
        autoFocus={false}
        text={searchText}
        placeholder={Translator.t('plan.addSched.money.currencyNameAndCountry')}
        style={styles.search}
        onChangeText={onChangeSearchText}
        onPressCancel={onPressCancel}
      />
      <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" contentContainerStyle={styles.list}>
        <CurrencySection title="plan.addSched.money.commonlyUsedCurrency" items={majorItems} onPress={onPressItem} />
        <CurrencySection title="plan.addSched.money.otherCurrency" items={minorItems} onPress={onPressItem} />
      </ScrollView>
    </Page>
  );
};

const matches = ({ name, isoCode, countryName, memo }: CurrencyRecord, word: string) =>
  [name, isoCode, countryName, memo].some((text) => (text ?? '').toLowerCase().includes(word.toLowerCase()));

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [searchText, setSearchText] = useState('');
  const [word, setWord] = useState('');
  useAfterTyping(searchText, 700, setWord);
  const found = useAppSelector(selectCurrencies).filter((currency) => matches(currency, word));

  return {
    majorItems: found.filter(({ isMajor }) => isMajor),
    minorItems: found.filter(({ isMajor }) => !isMajor),
    searchText,
    onChangeSearchText: setSearchText,
    onPressItem({ id }: CurrencyRecord) {
      logEvent('click_currency', { currency_id: id });
      dispatch(actions.setCurrencyId(id));
      navigation.goBackIfHere();
    },
    onPressCancel: navigation.goBackIfHere,
  };
};

const styles = createStyle({
  header: { alignItems: 'center', justifyContent: 'center', height: 54 },
  search: { height: 52, backgroundColor: Color.GREY_50 },
  list: { gap: 24, padding: 16, paddingBottom: 48 },
});
