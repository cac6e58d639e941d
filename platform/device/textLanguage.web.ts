/** Screen readers choose their voice by it. */
export const declareTextLanguage = (language: string) => {
  if (typeof document !== 'undefined') document.documentElement.lang = language;
};
