import type { LocaleTable } from '../LocaleTable';

export const countryNamesByCode: LocaleTable = {
  AU: 'Australia',
  CA: 'Canadá',
  GB: 'Reino Unido',
  NZ: 'Nueva Zelanda',
  US: 'Estados Unidos',
  FR: 'Francia',
  ES: 'España',
  IT: 'Italia',
};
