/** The languages the backend answers in, as they stand in its paths. */
export const LANGUAGES = ['ja', 'en', 'ko', 'zh-CN', 'zh-TW'] as const;
export type Language = (typeof LANGUAGES)[number];

/** A text in the languages it was written in. */
export type Text = { ja: string; en: string } & Partial<Record<Language, string>>;

export const text = (ja: string, en: string): Text => ({ ja, en });

export const inAllLanguages = (ja: string, en: string, ko: string, simplified: string, traditional: string): Text => ({
  ja,
  en,
  ko,
  'zh-CN': simplified,
  'zh-TW': traditional,
});

/** Visitors read English where their own language was not written. */
export const say = (words: Text, language: Language): string => words[language] ?? words.en;
