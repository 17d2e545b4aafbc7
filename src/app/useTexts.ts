import { useEffect, useState } from 'react';
import { loadTable, tables } from '@/i18n/tables';
import { languageTag, locales } from '@/i18n/Translator';
import { tryAgain } from '@/platform/tryAgain';
import { useAppSelector } from '@/store/hooks';

/**
 * Whether the app speaks the user's language: not known while a browser fetches its texts. If that fails another language
 * stands in until they have come.
 */
export function useTexts(): 'own' | 'others' | undefined {
  const chosen = useAppSelector((state) => state.appParam.locale) || languageTag;
  const locale = locales.find((known) => known === chosen) ?? 'en';
  const [found, setFound] = useState<Record<string, boolean>>({});
  const isFound = !!tables[locale] || found[locale];

  useEffect(() => {
    if (isFound) return;
    const load = () =>
      void loadTable(locale).then(() => setFound((before) => ({ ...before, [locale]: !!tables[locale] })));
    if (isFound === false) return tryAgain(load);
    load();
  }, [isFound, locale]);

  if (isFound === undefined) return undefined;
  return isFound ? 'own' : 'others';
}
