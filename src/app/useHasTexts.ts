import { useEffect, useState } from 'react';
import { loadTable, tables } from '@/i18n/tables';
import { languageTag, locales } from '@/i18n/Translator';
import { useAppSelector } from '@/store/hooks';

/** False while a browser fetches the texts of the user's language. */
export function useHasTexts() {
  const chosen = useAppSelector((state) => state.appParam.locale) || languageTag;
  const locale = locales.find((known) => known === chosen) ?? 'en';
  const [fetched, setFetched] = useState<string[]>(() => Object.keys(tables));
  const hasTexts = fetched.includes(locale);

  useEffect(() => {
    if (!hasTexts) loadTable(locale).then(() => setFetched((before) => [...before, locale]));
  }, [hasTexts, locale]);

  return hasTexts;
}
