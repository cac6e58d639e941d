const LANGUAGES = ['en', 'fr', 'it', 'es'];

export type Wording = readonly [en: string, fr: string, it: string, es: string];

export const inLanguage = (wording: Wording, locale: string) =>
  wording[Math.max(LANGUAGES.indexOf(locale.slice(0, 2)), 0)];

/** A page's texts: `words(locale).title`. */
export const wordsOf =
  <Name extends string>(wordings: Record<Name, Wording>) =>
  (locale: string) =>
    Object.fromEntries(
      Object.entries<Wording>(wordings).map(([name, wording]) => [
        name,
        inLanguage(wording, locale),
      ]),
    ) as Record<Name, string>;
