/** A phone's screen reader takes its language from the system. */
export const declareTextLanguage = (_language: string) => {};
