type MaybeText = string | null | undefined;

export function sentenceCase(text: string): string;
export function sentenceCase(text: MaybeText): MaybeText;
export function sentenceCase(text: MaybeText): MaybeText {
  if (!text || text.length < 2) return text;
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}

export const titleCase = (text: string): string =>
  text
    .toLowerCase()
    .split(' ')
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

export const isEmptyString = (text: MaybeText): boolean => !text?.trim();

/** A signed 32-bit number. Stored and compared across versions, so it must never change. */
export const hash = (text: string): number => {
  let result = 0;
  for (let index = 0; index < text.length; index += 1) {
    result = (Math.imul(31, result) + text.charCodeAt(index)) | 0;
  }
  return result;
};
