/** NaN for what is no number. Outside English, the keypad's decimal sign is a comma. */
export const readAmount = (text: string, locale: string) => {
  const decimal = (locale.startsWith('en') ? text : text.replace(',', '.')).trim();
  return Number(decimal.endsWith('.') ? `${decimal}0` : decimal);
};
