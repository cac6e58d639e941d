import type { LocaleTable } from '../LocaleTable';

export const countryNamesByCode: LocaleTable = {
  AU: 'Australia',
  CA: 'Canada',
  GB: 'United Kingdom',
  NZ: 'New Zealand',
  US: 'United States',
  FR: 'France',
  ES: 'Spain',
  IT: 'Italy',
};
