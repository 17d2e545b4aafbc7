import { text, type Text } from './text';

interface Currency {
  isoCode: string;
  name: Text;
  country: Text;
  symbol: string;
  unit: Text;
  isMajor: boolean;
}

/** Node knows the Korean and Chinese names of currencies and countries. */
function inTheOthers(type: 'currency' | 'region', code: string) {
  const nameIn = (language: string) => new Intl.DisplayNames(language, { type }).of(code);
  return { ko: nameIn('ko'), 'zh-CN': nameIn('zh-CN'), 'zh-TW': nameIn('zh-TW') };
}

const currency = (
  isoCode: string,
  symbol: string,
  [name, nameEn]: [string, string],
  [country, countryEn]: [string, string],
  isMajor = false,
): Currency => ({
  isoCode,
  symbol,
  isMajor,
  name: { ...text(name, nameEn), ...inTheOthers('currency', isoCode) },
  // A currency's code begins with its country's.
  country: { ...text(country, countryEn), ...inTheOthers('region', isoCode.slice(0, 2)) },
  unit: { ...text(name, nameEn), ...inTheOthers('currency', isoCode) },
});

/** The schedule editor starts with this id. The other currencies count on from it. */
export const YEN = 66;
export const US_DOLLAR = YEN + 1;

export const CURRENCIES: Currency[] = [
  currency('JPY', '¥', ['日本円', 'Japanese yen'], ['日本', 'Japan'], true),
  currency('USD', '$', ['米ドル', 'US dollar'], ['アメリカ', 'United States'], true),
  currency('EUR', '€', ['ユーロ', 'Euro'], ['ユーロ圏', 'Euro area'], true),
  currency('KRW', '₩', ['韓国ウォン', 'South Korean won'], ['韓国', 'South Korea'], true),
  currency('TWD', 'NT$', ['台湾ドル', 'New Taiwan dollar'], ['台湾', 'Taiwan'], true),
  currency('CNY', '元', ['人民元', 'Chinese yuan'], ['中国', 'China'], true),
  currency('HKD', 'HK$', ['香港ドル', 'Hong Kong dollar'], ['香港', 'Hong Kong']),
  currency('THB', '฿', ['タイバーツ', 'Thai baht'], ['タイ', 'Thailand']),
  currency('SGD', 'S$', ['シンガポールドル', 'Singapore dollar'], ['シンガポール', 'Singapore']),
  currency('VND', '₫', ['ベトナムドン', 'Vietnamese dong'], ['ベトナム', 'Vietnam']),
  currency('GBP', '£', ['英ポンド', 'Pound sterling'], ['イギリス', 'United Kingdom']),
  currency('AUD', 'A$', ['豪ドル', 'Australian dollar'], ['オーストラリア', 'Australia']),
  currency('CHF', 'Fr.', ['スイスフラン', 'Swiss franc'], ['スイス', 'Switzerland']),
];

export const AVATAR_COUNT = 12;
export const PLAN_COVER_COUNT = 10;
