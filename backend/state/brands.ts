const SECOND_BRAND = ['GB', 'FR', 'IT', 'ES'];

export const brandOf = (countryCode: string) =>
  SECOND_BRAND.includes(countryCode) ? 'Varnel' : 'Lumora';
