import type { Consumer } from '../consumers';
import { perConsumer } from '../perConsumer';

export interface Address {
  line1?: string;
  line2?: string;
  suburb?: string;
  state?: string;
  postcode?: string;
  countryCode?: string;
}

export interface DeliveryAddress {
  id: number;
  name: string;
  phoneNumber: string;
  preferred: boolean;
  address1?: string;
  address2?: string;
  suburb?: string;
  state?: string;
  postcode?: string;
  countryCode?: string;
}

const HOMES: Record<string, Address> = {
  AU: { line1: '12 Harbour Street', suburb: 'Sydney', state: 'NSW', postcode: '2000' },
  NZ: { line1: '8 Ferry Road', suburb: 'Auckland Central', state: 'Auckland', postcode: '1010' },
  US: { line1: '240 Pine Street', suburb: 'San Francisco', state: 'CA', postcode: '94104' },
  CA: { line1: '75 Rue du Parc', suburb: 'Montréal', state: 'QC', postcode: 'H2X 1Y6' },
  GB: { line1: '3 Mill Lane', suburb: 'London', state: 'Greater London', postcode: 'N1 9GU' },
  FR: { line1: '14 rue des Lilas', suburb: 'Paris', state: 'Île-de-France', postcode: '75011' },
  IT: { line1: 'Via dei Tigli 9', suburb: 'Milano', state: 'MI', postcode: '20121' },
  ES: {
    line1: 'Calle del Olmo 21',
    suburb: 'Madrid',
    state: 'Comunidad de Madrid',
    postcode: '28012',
  },
};

/** Another street of the same town. */
const WORKPLACES: Record<string, Pick<DeliveryAddress, 'address1' | 'address2' | 'postcode'>> = {
  AU: { address1: '58 Wattlebird Lane', address2: 'Level 3', postcode: '2010' },
  NZ: { address1: '58 Kowhai Street', address2: 'Level 3', postcode: '1011' },
  US: { address1: '58 Harbor View Drive', address2: 'Suite 300', postcode: '94123' },
  CA: { address1: '58 Avenue des Érables', address2: 'Bureau 300', postcode: 'H2K 3V4' },
  GB: { address1: '58 Chandlers Mews', address2: 'Third floor', postcode: 'E14 8LA' },
  FR: { address1: '58 boulevard des Tanneurs', address2: '3e étage', postcode: '75013' },
  IT: { address1: 'Corso dei Tessitori 58', address2: 'Terzo piano', postcode: '20123' },
  ES: { address1: 'Paseo de los Almendros 58', address2: '3.º B', postcode: '28005' },
};

export const addressesOf = perConsumer(consumer => {
  const home: Address = { ...HOMES[consumer.countryCode], countryCode: consumer.countryCode };
  if (consumer.behaviour === 'unknown-address') home.line1 = '1 Nowhere Road';
  const { line1, ...place } = home;
  const both = {
    name: `${consumer.givenNames} ${consumer.surname}`,
    phoneNumber: consumer.mobile,
    ...place,
  };
  const delivery: DeliveryAddress[] = consumer.hasHistory
    ? [
        { id: 1, ...both, preferred: true, address1: line1 },
        { id: 2, ...both, preferred: false, ...WORKPLACES[consumer.countryCode] },
      ]
    : [];
  return { home, delivery };
});

/** Where a new order is sent. */
export const deliveryAddressOf = (consumer: Consumer): Address => {
  const { home, delivery } = addressesOf(consumer);
  const preferred = delivery.find(address => address.preferred);
  return preferred ? { ...preferred, line1: preferred.address1 } : home;
};
