import type { LocaleTable } from '../LocaleTable';

export const purchaseAgreement: LocaleTable = {
  infoHeading: "What's a pre-order?",
  infoBody:
    "A pre-order is a purchase with items that aren't ready to be sent yet. You'll pay for each item once the store has it ready, and it will then appear in your active orders.",
  depositItemLabel: 'deposit',
};
