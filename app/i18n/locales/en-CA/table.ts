import type { LocaleTable } from '../LocaleTable';

export const table: LocaleTable = {
  repayment: 'installment',
  launch: {
    taglines: {
      1: {
        2: ' ',
      },
    },
  },
  orders: {
    reportProblem: {
      alibabaBody1: 'Alibaba handles problems with its orders directly. To make an inquiry, visit ',
      customDecline: 'Please contact {{merchantName}} directly about your inquiry',
    },
    refunds: {
      orphan: {
        refund: {
          subtitle:
            'You have a few incomplete refund requests on your account. Select the one you want to finalize.',
        },
        success: {
          intro: 'Thanks for finalizing the refund for your {{orderName}} order.',
        },
      },
    },
    orderHeader: {
      infoTip: 'This is your pre-approved to spend amount. It goes up as you pay off your orders.',
    },
    partialPayment:
      "Want to make an early payment on your order?\nWe'll apply the amount to the next installment on the order - easy.",
  },
  POS: {
    card: {
      lumoraCard: {
        setupComplete: {
          phone: {
            title: 'Your Card is ready to use!',
          },
        },
      },
    },
  },
  cards: {
    applePayPaymentSheetAuth: 'AUTHORIZATION FOR 4 PAYMENTS.',
  },
  consumer: {
    promoWallet: {
      useBy: 'Use by {{month}} {{date}}, {{year}} {{time}} {{timezone}}',
      dateFormat: '{{month}} {{date}}, {{year}} {{time}} {{timezone}}',
      termsAndConditions:
        'This promotional credit gives {{currency}}{{discount}}{{percentage}} off one{{onlineOrInstore}} Lumora order of ${{minimumAmount}}+ and is valid from {{startDate}} to {{endDate}}. Lumora applies the credit to your total purchase value, which reduces your four payments equally. Lumora deducts it automatically at checkout. It can be redeemed in a single Lumora transaction only. Lumora may cancel or change this promotion at any time.',
    },
  },
  preApprovals: {
    applePayToolTip: {
      body: 'Change your payment method to use Apple\u00a0Pay for your installments.',
    },
    reducer: {
      errors: {
        PRE_APPROVAL_FLOW_FAILURE: {
          chargeback_pending:
            'For security purposes, we have suspended your account. Please contact the {{appName}} Support team on 855-555-0123 for help to access your account.',
          defaultError: {
            phoneNumber: '855-555-0123',
          },
        },
      },
    },
  },
  search: {
    bar: {
      placeholder: 'Search brands, stores...',
    },
  },
  dateFormat: {
    default: 'MMMM DD, YYYY',
  },
  guest: {
    whatIsLumora: {
      description: 'Get up to $600 to spend on your favorite brands.',
    },
  },
  helpSupport: {
    title: 'Help center',
    cta: 'Help center',
  },
};
