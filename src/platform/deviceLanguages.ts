import { getLocales } from 'expo-localization';

/** The user's languages as tags like "zh-Hant-TW", the preferred one first. */
export const deviceLanguages = () => getLocales().map((locale) => locale.languageTag);
