import { useEffect } from 'react';
import { changeLanguage } from '@/api/client';
import { Translator, type Locale } from '@/i18n/Translator';
import { setPageLanguage } from '@/platform/browserPage';
import { useAppSelector } from '@/store/hooks';

/** Texts, the backend's answers and the browser's page follow the language that the user has chosen. */
export function applyLanguage(locale: string) {
  Translator.locale = locale as Locale;
  changeLanguage(locale);
  setPageLanguage(locale);
}

/** For a change while the app runs. At the start the language is applied before anything is drawn. */
export const useTranslation = () => {
  const locale = useAppSelector((state) => state.appParam.locale);
  useEffect(() => applyLanguage(locale), [locale]);
};
