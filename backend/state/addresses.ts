import { perConsumer } from './perConsumer';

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
  NZ: { line1: '8 Ferry Road', suburb: 'Auckland', state: 'Auckland', postcode: '1010' },
  US: { line1: '240 Pine Street', suburb: 'San Francisco', state: 'CA', postcode: '94104' },
  CA: { line1: '75 Rue du Parc', suburb: 'Montréal', state: 'QC', postcode: 'H2X 1Y6' },
  GB: { line1: '3 Mill Lane', suburb: 'London', state: 'Greater London', postcode: 'N1 9GU' },
  FR: { line1: '14 rue des Lilas', suburb: 'Paris', state: 'Île-de-France', postcode: '75011' },
  IT: { line1: 'Via dei Tigli 9', suburb: 'Milano', state: 'MI', postcode: '20121' },
  ES: { line1: 'Calle del Olmo 21', suburb: 'Madrid', state: 'Madrid', postcode: '28012' },
};

export const addressesOf = perConsumer(consumer => {
  const home: Address = { ...HOMES[consumer.countryCode], countryCode: consumer.countryCode };
  if (consumer.behaviour === 'unknown-address') home.line1 = '1 Nowhere Road';
  const { line1, ...place } = home;
  const person = `${consumer.givenNames} ${consumer.surname}`;
  const delivery: DeliveryAddress[] = consumer.hasHistory
    ? [
        {
          id: 1,
          name: person,
          phoneNumber: consumer.mobile,
          preferred: true,
          address1: line1,
          ...place,
        },
      ]
    : [];
  return { home, delivery };
});
