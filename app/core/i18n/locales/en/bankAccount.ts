/*
 * Carries the English wording for linking a bank account as a payment method, from the
 * introductory notes through account choice and success to re-linking and failure. Many entries
 * come in pairs, where the plain key says 'checking account' and the key ending in '-alt' says
 * 'bank account', so a caller picks one wording by the key it asks for. Some sentences are cut
 * into numbered copy and link pieces that read correctly only when joined in order. Others hold
 * bold tags inside the string, which show up as literal characters unless the text is rendered as
 * markup.
 */
import type { LocaleTable } from '../LocaleTable';

export const bankAccount: LocaleTable = {
  tryMe: 'Try me!',
  addBank: {
    header: 'Add a Checking Account',
    subheader: "Here's what you need to know before you link your checking account:",
    'header-alt': 'Add a Bank Account',
    'subheader-alt': "Here's what you need to know before you link your bank account:",
    notes: {
      'note-1': '<b>Only checking accounts</b> can be linked',
      'note-1-alt': 'Only <b>checking accounts</b> can be linked as a bank account',
      'note-2':
        "You'll need a <b>debit or credit card</b> on file that doesn't expire within 2 months",
      'note-2-alt':
        "You'll need a <b>debit or credit card</b> on file that doesn't expire within 2 months",
      'note-3':
        "Checking accounts <b>can't be used in-store</b>, so we'll use your saved card there instead",
      'note-3-alt':
        "Bank accounts <b>can't be used in-store</b>, so we'll use your saved card there instead",
      'note-4':
        'You can choose your checking account at checkout, or use it to pay for existing orders',
      'note-4-alt':
        'You can choose your bank account at checkout, or use it to pay for existing orders',
      'note-5': {
        one: 'Your checking account must be in this currency: {{currencies}}',
        other: 'Your checking account must be in one of these currencies: {{currencies}}',
      },
      'note-5-alt': {
        one: 'Your bank account must be in this currency: {{currencies}}',
        other: 'Your bank account must be in one of these currencies: {{currencies}}',
      },
    },
    copy: "We'll verify your account when you link it. Payments can take 2 to 5 days to process.",
    disclaimer: {
      'copy-1': 'By continuing, you agree to the ',
      'link-1': '{{appName}} Payment Authorization',
      'copy-2': ' and the ',
      'link-2': 'Privacy Policy',
      'copy-3': '.',
    },
    cta: 'Continue',
  },
  bankDetails: {
    header: 'Saved checking account',
    preferredPaymentText:
      'This is your preferred payment method. It will be pre-selected when purchasing with {{appName}}.',
    action: {
      setPreferred: 'Set as preferred',
      removePayment: 'Remove this payment method',
      relink: 'Re-link this checking account',
    },
  },
  accountSelect: {
    header: 'Select your checking account',
    'header-alt': 'Select your bank account',
    accountMask: '••••••••••',
    invalidAccounts: {
      one: "{{count}} account can't be linked",
      other: "{{count}} accounts can't be linked",
    },
    linkedSelfAccounts: 'This checking account is already linked to your {{appName}} account',
    'linkedSelfAccounts-alt': 'This bank account is already linked to your {{appName}} account',
    linkedOtherAccounts: 'This checking account is already linked to 2 other {{appName}} accounts',
    'linkedOtherAccounts-alt':
      'This bank account is already linked to 2 other {{appName}} accounts',
    'cta-alt': 'Link bank account',
    cta: 'Link checking account',
  },
  bankAccountListItem: {
    bankAccountDelete: 'Delete',
    bankAccountInteraction: {
      preferred: 'Preferred ',
    },
    disclaimer: {
      'copy-1':
        'By selecting checking account ending in {{bankAccountEnding}} you agree and consent to the ',
      'link-1': '{{appName}} Payment Authorization.',
    },
  },
  success: {
    payment: {
      pending: {
        header: 'Your payment of {{amount}} is pending',
        duration:
          'It can take <b>up to 5 business days</b> to process. Please keep enough money in your account until then.',
        info: 'The amount you owe and your <b>available to spend</b> will be updated once your payment has cleared.',
        cta: 'Close',
      },
    },
    accountSelect: {
      header: 'Your account is linked!',
      number: '•••• {{accountNumber}}',
      note: {
        heading: 'Just so you know',
        description:
          'Payments from a linked account take longer to process. Please make sure that you have enough money in it to cover your payments for <b>up to five business days</b>.',
        'description-alt':
          'Payments from a linked account take longer to process. Please make sure that you have enough money in it to cover your payments for up to five business days.',
        duration: ' five working days',
      },
      promptPreferred: 'Make this your preferred payment method?',
      yes: 'Yes, make preferred',
      no: 'No, thanks',
      cta: 'Close',
    },
  },
  reLinkBankAccount: {
    headline: 'Re-link your checking account',
    content:
      'Your {{bank}} account ••••\u00a0{{accountNumber}} needs to be re-linked through Plaid before you can use it with {{appName}} again.',
    disclaimer: {
      'copy-1': 'By continuing, you agree to the ',
      'link-1': '{{appName}} Payment Authorization',
      'copy-2': '.',
    },
    cta: 'Re-link account',
    successToast: 'You successfully re-linked {{paymentMethod}}',
    failureToast: "Sorry, we couldn't re-link your account. Please try again later.",
  },
  error: {
    unlinked: {
      header:
        "We're having trouble connecting to your checking account. Navigate to your Payment methods to re-link.",
      cta: 'Re-link checking account',
      footer: 'This checking account needs to be re-linked.',
    },
    eligibility: {
      header: "Sorry, you can't link a checking account right now",
      subheader:
        'Please check whether your saved card expires within the next 2 months. If it does, add another one and try again.',
      steps: {
        header: 'Card already up to date?',
        'step-1':
          'Your {{appName}} account may not be eligible for linking a checking account yet.',
      },
      'cta-1': 'Add debit or credit card',
    },
    addBank: {
      header: "Sorry, we couldn't link your account",
      subheader: "We're having trouble connecting to your bank. Please try again later.",
      'cta-1': 'Close',
    },
    accountSelect: {
      generic: {
        header: "Sorry, we couldn't link your account",
        subheader: 'Something went wrong. Please try again, or link your bank later.',
      },
      noAccounts: {
        header: 'No eligible accounts found',
        subheader: "We couldn't find a checking account that can be linked at this bank.",
        'copy-1': 'Please try another bank, or add a different payment method.',
      },
      'cta-1': 'Try again',
      'cta-2': 'Link bank later',
    },
  },
};
