import type { Town } from './towns';

const listOf = (names: string) => names.split(', ');

const AMERICAN = listOf(
  'Market Street, Juniper Avenue, Foundry Street, Linden Boulevard, Union Street, Orchard Avenue, Cannery Way',
);
const BRITISH = listOf(
  'High Street, Station Road, Mill Lane, Orchard Row, Chandlers Walk, Queens Parade, Market Place',
);
const OCEANIAN = listOf(
  'Wharf Street, Station Road, Victoria Parade, Fernbank Road, Harbour Walk, Albert Street, Tramway Lane',
);
const FRENCH = listOf(
  'rue du Marché, avenue de la Gare, rue du Moulin, rue des Vergers, boulevard des Tanneurs, place des Tilleuls, rue des Tisserands',
);
const ITALIAN = listOf(
  'Via del Mercato, Viale della Stazione, Via del Mulino, Via degli Orti, Corso dei Tessitori, Piazza dei Gelsomini, Via delle Rondini',
);
const SPANISH = listOf(
  'Calle del Mercado, Paseo de la Estación, Calle del Molino, Calle del Huerto, Ronda de los Curtidores, Plaza del Azahar, Avenida de los Olmos',
);

/** An address as the town's country writes it. The same seed gives the same one. */
export const shopAddress = ({ countryCode, name, area, postcode }: Town, seed: number) => {
  const number = ((seed * 37) % 211) + 1;
  const among = (streets: string[]) => streets[seed % streets.length];
  switch (countryCode) {
    case 'AU':
      return `${number} ${among(OCEANIAN)}, ${name} ${area} ${postcode}`;
    case 'NZ':
      return `${number} ${among(OCEANIAN)}, ${name} ${postcode}`;
    case 'GB':
      return `${number} ${among(BRITISH)}, ${name} ${postcode}`;
    case 'FR':
      return `${number} ${among(FRENCH)}, ${postcode} ${name}`;
    case 'IT':
      return `${among(ITALIAN)} ${number}, ${postcode} ${name} ${area}`;
    case 'ES':
      return `${among(SPANISH)}, ${number}, ${postcode} ${name}`;
    default:
      return `${number} ${among(area === 'QC' ? FRENCH : AMERICAN)}, ${name}, ${area} ${postcode}`;
  }
};
