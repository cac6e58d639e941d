const LANGUAGES = ['en', 'fr', 'it', 'es'];

export type Wording = readonly [en: string, fr: string, it: string, es: string];

export const inLanguage = (wording: Wording, locale: string) =>
  wording[Math.max(LANGUAGES.indexOf(locale.slice(0, 2)), 0)];
