/*
 * Rows for the carbon offset screens, from the entry sheet to the checkout. Two of them need taps
 * first: one to leave the entry sheet, one to choose a project in the directory.
 */
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

/**
 * The amount on the main screen must not be zero: '$3.10' fits the pattern, while '$0.00' does
 * not, because a digit from 1 to 9 has to follow the dollar sign.
 */
export const screens: Screen[] = [
  { route: 'carbonOffsetEntryBottomSheet', consumer: 'jordan', see: 'Know your impact' },
  {
    route: 'carbonOffsetScreen',
    consumer: 'jordan',
    // A phone's first visit brings the entry sheet.
    via: async phone => {
      await openRoute(phone, 'carbonOffsetScreen');
      // The texts under see have to be on top, so the entry sheet must be left before they are
      // looked for.
      await phone.page.getByRole('button', { name: 'Get started' }).click();
    },
    see: [/\$[1-9]\d*\.\d\d/, 'Mangrove coast restoration'],
  },
  { route: 'carbonOffsetWhatsThisBottomSheet', consumer: 'jordan', see: 'Got it' },
  { route: 'carbonOffsetInformationScreen', consumer: 'jordan', see: 'What is carbon offsetting?' },
  { route: 'carbonOffsetProjectDirectory', consumer: 'jordan', see: 'Giant kelp replanting' },
  {
    route: 'carbonOffsetPatchProjectDetailsBottomSheet',
    consumer: 'jordan',
    via: async phone => {
      await openRoute(phone, 'carbonOffsetProjectDirectory');
      await phone.page.getByRole('button', { name: /Prairie wind farm/ }).click();
    },
    see: ['Clean power for 30,000 homes', 'Contribute to this project'],
  },
  { route: 'carbonOffsetPatchCheckoutScreen', consumer: 'jordan', see: '$2.00 minimum' },
];
