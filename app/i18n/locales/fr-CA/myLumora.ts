import type { LocaleTable } from '../LocaleTable';

export const myLumora: LocaleTable = {
  payin4AvailableToSpend: 'Paiement en 4\u00a0versements\u00a0: disponible pour vos achats',
  availableToSpend: 'Disponible pour vos achats',
  hello: 'Bonjour {{firstName}}',
  header: {
    title: 'Mon {{appName}}',
  },
  carbonOffset: {
    title: 'Compensation carbone',
    heading: 'Compensez vos émissions de CO₂',
    subHeading: 'Vos émissions estimées à ce jour',
  },
};
