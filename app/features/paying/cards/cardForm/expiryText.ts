/** Turns what is typed, pasted or filled into the expiry field into MM/YY, as far as it goes. */
export const normaliseExpiry = (text: string) =>
  text
    .replace(/\D/g, '')
    .replace(/^(\d\d)20(\d\d)$/, '$1$2')
    .replace(/^([2-9])$/, '0$1')
    .replace(/^1([3-9])$/, '01/$1')
    .replace(/^0+/, '0')
    .replace(/^([01]\d)(20\d|\d{1,2}).*/, '$1/$2');

/** Month and year of a complete expiry, or null. */
export const parseExpiry = (expiry: string) => {
  const [, month, year] = /^(\d\d)\/(\d\d)$/.exec(expiry) ?? [];
  return month && Number(month) <= 12 ? { cardExpiryMonth: month, cardExpiryYear: year } : null;
};

/** MM/20 is on its way to MM/2039. */
export const isWholeExpiry = (expiry: string) =>
  parseExpiry(expiry) !== null && !expiry.endsWith('/20');
