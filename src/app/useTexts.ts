import { useEffect, useState } from 'react';
import { loadTable, tables } from '@/i18n/tables';
import { languageTag, locales } from '@/i18n/Translator';
import { isAtEntrance } from '@/navigation/container';
import { tryAgain } from '@/platform/tryAgain';
import { useAppSelector } from '@/store/hooks';

/**
 * Whether the screens began in the user's language: not known while a browser fetches its texts. If that fails another
 * language stands in. Once the texts have come they are in whatever is drawn anew, and all is where that costs nothing.
 */
export function useTexts(): 'own' | 'others' | undefined {
  const chosen = useAppSelector((state) => state.appParam.locale) || languageTag;
  const locale = locales.find((known) => known === chosen) ?? 'en';
  const [found, setFound] = useState<Record<string, boolean>>({});
  const isFound = found[locale] ?? (!!tables[locale] || undefined);

  useEffect(() => {
    if (isFound) return;
    const load = async () => {
      await loadTable(locale);
      if (isFound === undefined || isAtEntrance()) setFound((before) => ({ ...before, [locale]: !!tables[locale] }));
    };
    if (isFound === false) return tryAgain(load);
    load();
  }, [isFound, locale]);

  if (isFound === undefined) return undefined;
  return isFound ? 'own' : 'others';
}
