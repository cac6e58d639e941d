import type { LocaleTable } from '../LocaleTable';

export const creditLimit: LocaleTable = {
  disclaimer: {
    payin4Title: 'Pay in 4 Available to spend',
    title: 'Available to spend',
    amount: 'amount',
    text: "This is the estimated amount you can spend with your {{appName}} account. It isn't guaranteed, and some retailers may set their own limits.",
    payin4Text:
      "This is the estimated amount you can spend on pay in 4 orders with {{appName}}. It isn't guaranteed, and some retailers may set their own limits.",
    helpCenter: 'Help Center',
    howReasonsTitle: 'How is this amount determined?',
    howReasonDescription:
      'We take a few factors into consideration when determining your available to spend amount:',
    payin4HowReasonDescription:
      'We take a few factors into consideration when determining your pay in 4 available to spend amount:',
    howReason1: 'Your history of making payments on time',
    howReason2: "How long you've been using {{appName}}",
    howReasonHelp: 'To learn more, see ',
    howReasonLink: 'our help article.',
    installmentAgreementButton: 'View {{repayment}} Agreement',
    'title-US': 'Pre-approved to spend',
    'text-US':
      "This is the estimated amount you're pre-approved to spend. It isn't guaranteed, and some retailers may set their own limits.",
    'text-new-US':
      "This is the amount you're pre-approved to spend right now, including any tip you may add to your purchase.",
    'text2-US':
      'Each purchase is reviewed on its own, so your pre-approved amount may change from one purchase to the next.',
    'howReasonDescription-US':
      'We take a few factors into consideration when determining your pre-approved to spend amount:',
  },
};
