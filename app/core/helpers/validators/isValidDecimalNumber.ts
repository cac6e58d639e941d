/** An amount as it is typed: digits, and up to two more after a point. */
export const isValidDecimalNumber = (text: string) => /^\d+(\.\d{1,2})?$/.test(text);
