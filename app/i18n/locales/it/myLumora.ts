/*
 * Supplies the Italian home text: a greeting by first name, spending-balance labels and the carbon
 * offset section, where CO₂ uses a real subscript character.
 */
import type { LocaleTable } from '../LocaleTable';

export const myLumora: LocaleTable = {
  payin4AvailableToSpend: 'Paga in 3\u00a0rate: disponibile per i tuoi acquisti',
  availableToSpend: 'Disponibile per i tuoi acquisti',
  hello: 'Ciao {{firstName}}',
  header: {
    title: 'Il mio {{appName}}',
  },
  carbonOffset: {
    title: 'Compensazione di CO₂',
    heading: 'Compensa le tue emissioni di CO₂',
    subHeading: 'La stima attuale delle tue emissioni',
  },
};
