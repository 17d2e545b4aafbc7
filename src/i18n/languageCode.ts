const codes: Record<string, string | undefined> = {
  en: 'en',
  ja: 'ja',
  ko: 'ko',
  'zh-Hans': 'zh-CN',
  'zh-Hant': 'zh-TW',
};

/** The language segment of backend addresses for one of the app's locales. */
export function getLanguageCode(locale?: string): string {
  return codes[locale ?? ''] ?? 'ja';
}
