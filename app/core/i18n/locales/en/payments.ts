/*
 * Supplies the English wording for choosing, adding, preferring, reporting and removing payment
 * methods. It is a constant tree of strings with no logic, and the type-only import is erased at
 * compile time, so loading it pulls in nothing else. Double-brace tokens such as {{brand}} are
 * plain text here; the code that displays a string has to supply values under exactly those names.
 * Removal is covered from the question to the outcome: a confirmation sheet, two different
 * refusals, and toasts for success or general failure.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Group and key names form the lookup path, so renaming one means changing its readers too. Keys
 * such as 'addBank-alt' and 'description-1' need quotes because of the hyphen. In reportCard,
 * removing selected cards moves active payments to another card, while removing all of them delays
 * payments by two weeks, so the two confirmation texts are not interchangeable. The dots belong to
 * the text: brand Blue with truncatedNumber 1234 gives "Blue •••• 1234 Stolen", so pass only the
 * visible digits. The refusals differ too: an outstanding order offers just Close, while a last
 * card backing linked checking accounts offers adding another card.
 */
export const payments: LocaleTable = {
  container: {
    continue: 'Continue',
    clientSideValidation: 'Please verify the security code for your selected card.',
    wait: 'Please wait...',
    confirm: 'Confirm',
    submitPayment: 'Submit payment',
    issueText:
      'This device does not support Apple Pay. Select another payment method if available, or change to a compatible device to use Apple Pay.',
    showAllCards: 'Show all cards',
    paymentMethodsTab: 'Payment methods',
    newCardTab: 'New card',
    newCardTabNew: 'New payment method',
    addPaymentMethod: 'Add this payment method',
    changePaymentMethod: 'Change payment method',
    upcomingPayments: 'For upcoming payments on this order.',
    or: 'or',
    addBankAccount: 'Add a checking account',
    'addBankAccount-alt': 'Add a bank account',
    onlyDebitAccepted: 'This type of order only accepts debit cards.',
  },
  reportCard: {
    remove: 'Remove',
    oneCard: '{{brand}} •••• {{truncatedNumber}} Stolen',
    multipleCards: 'Removing cards',
    allCards: 'Removing all your cards',
    error: 'Sorry, we had trouble completing your request. Please try again.',
    ok: 'OK',
    confirm: 'Confirm',
    confirmBody:
      "We'll remove the selected cards from your account. Any active payments on them will move to another card on your account.",
    confirmBodyForAll:
      "We'll remove all your cards and delay your active payments by two weeks. You won't be able to make a purchase until you add a new card.",
    allSetBodyOne: 'Successfully removed {{brand}} •••• {{truncatedNumber}}',
    allSetBodyPartial: 'Successfully removed your cards.',
    allSetBodyAll:
      'Success! removed all payment methods. We have rescheduled your next payment(if not overdue) date to {{dueDate}}.',
    selectCards: 'Select your card(s)',
    failedHeader: 'We were unable to process your request',
    failedBody: 'Card cancellation request can be only requested once a year!',
  },
  list: {
    profile: 'Profile',
    footer: 'Add payment method',
    footer2: 'Report: Lost/stolen',
    noPaymentMethods: "You don't have any payment methods yet.",
    addPaymentMethod: 'Add payment method',
    noPaymentMethodsV2:
      'You currently have no active payment methods. Add a debit or credit card to get started.',
    bankAccountNote:
      "Once you've added a card, you'll be able to link checking accounts as payment methods.",
    done: 'DONE',
    edit: 'EDIT',
  },
  selectedMethod: {
    title: 'Saved card',
  },
  methodSelect: {
    title: 'Select a payment method',
    addBank: 'Checking account',
    'addBank-alt': 'Bank account',
    addCard: 'Debit or credit card',
  },
  preferredSelect: {
    title: 'Make this your preferred payment method?',
    'description-1': 'This will be the preferred payment method for all future orders.',
    'description-2':
      'Please note: This will not change the payment method for any existing orders.',
    cta: 'Yes, make preferred',
  },
  removePaymentSheet: {
    title: 'Remove {{paymentMethod}}',
    description:
      'It will no longer be available when purchasing with {{appName}}. You can add it again at any time.',
    cta: 'Remove',
  },
  removePaymentFailure: {
    title: 'Unable to remove payment method',
    description:
      'This payment method is linked to an outstanding order and cannot be removed until the order is complete.',
    cta: 'Close',
  },
  removePaymentFailureCard: {
    title: 'You need at least 1 debit or credit card',
    description:
      '{{appName}} accounts with linked checking accounts require at least 1 debit or credit card. Please add another debit or credit card before removing this one.',
    cta: 'Add debit or credit card',
  },
  toast: {
    'preferred-success': 'Your preferred payment is now {{paymentMethod}}',
    failed:
      "Sorry, we're unable to complete this request right now. Please try again at a later time.",
    'remove-success': 'You successfully removed {{paymentMethod}}',
  },
};
