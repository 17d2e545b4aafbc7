import { View } from 'react-native';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import type { SectionPrice } from '@/screens/plan/DateTab/sections';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { formatNumber } from '@/utils/numbers';

/** Yen alone needs no name. */
const onlyYen = ([first, ...others]: SectionPrice[]) =>
  others.length === 0 && first?.currency.unitName === '日本円' ? first : undefined;

const amountOf = ({ currency, value }: SectionPrice) => `${currency.unitSymbol} ${formatNumber(value)}`;

/** What one day costs. */
export const SectionPrices = ({ prices }: { prices: SectionPrice[] }) => (
  <View style={styles.section}>
    {prices.map((price) => (
      <Text key={price.currency.id} type="Sys/Caption" color="GREY_700" textAlign="right">
        {onlyYen(prices) ? amountOf(price) : `${price.currency.unitName} ${amountOf(price)}`}
      </Text>
    ))}
  </View>
);

/** What the whole trip costs. */
export const PlanTotals = ({ totals }: { totals: SectionPrice[] }) => {
  if (totals.length === 0) return null;
  const yen = onlyYen(totals);
  if (yen) {
    return (
      <Text type="Sys/Headline2(1st)" color="GREY_900" textAlign="right">
        {`${Translator.t('plan.top.affiliateLinks.totalAmount')} ¥ ${formatNumber(yen.value)}`}
      </Text>
    );
  }
  return (
    <View style={styles.totals}>
      <Text role="heading" type="Sys/Headline3" color="GREY_900">
        {Translator.t('plan.top.updateStartDate.totalCost')}
      </Text>
      {totals.map((total) => (
        <View key={total.currency.id} style={styles.total}>
          <Text type="Sys/Body3" color="GREY_700">
            {total.currency.unitName}
          </Text>
          <Text type="Sys/Headline3" color="GREY_900">
            {amountOf(total)}
          </Text>
        </View>
      ))}
    </View>
  );
};

const styles = createStyle({
  section: { gap: 2, paddingBottom: 16 },
  totals: { gap: 8, padding: 16, borderRadius: 12, backgroundColor: Color.GREY_100 },
  total: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
});
