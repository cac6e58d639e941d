export type UrlValue = string | number | boolean | null | undefined;

/** Servers fold these two segments into another path even when they are encoded. */
const refuseDots = (text: string) => {
  if (text === '.' || text === '..') throw new Error(`"${text}" can't be part of a path`);
  return text;
};

export const encodeSegment = (value: UrlValue) => encodeURIComponent(refuseDots(String(value)));

/** Template of a path with its query. What is inserted stays one segment or one value, whatever it holds. */
export const path = (texts: TemplateStringsArray, ...values: UrlValue[]) =>
  values.reduce<string>(
    (built, value, index) =>
      built +
      (built.includes('?') ? encodeURIComponent(String(value)) : encodeSegment(value)) +
      texts[index + 1],
    texts[0] ?? '',
  );

export const toQuery = (pairs: readonly (readonly [string, UrlValue])[]) =>
  pairs
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
