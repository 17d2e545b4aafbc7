import { en } from '@/i18n/en/table';
import { ja } from '@/i18n/ja/table';
import { ko } from '@/i18n/ko/table';
import { zhHans } from '@/i18n/zh-Hans/table';
import { zhHant } from '@/i18n/zh-Hant/table';

/** The texts that are at hand, by language. A phone has all with it. */
export const tables: Record<string, object | undefined> = {
  ja,
  en,
  ko,
  'zh-Hans': zhHans,
  'zh-Hant': zhHant,
};

export const loadTable = async (_locale: string) => {};
