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
  cashback: {
    offerDetail: {
      description:
        'Offer automatically applied at checkout. Earnings received in 4+ days and can be applied to future {{appName}} purchases.',
      maximumReward: 'Earn up to {{amount}} back',
    },
    howItWorks: {
      receive: {
        p1: 'Your earnings will arrive at least 4+ days after your transaction.',
      },
    },
    optOut: {
      bottomSheet: {
        longDescription:
          "If you opt out, you won't receive any more {{appName}} in-store offers and can't earn from any new ones. You'll permanently lose any earnings that you haven't redeemed, even if you opt back in.",
      },
      confirmed: {
        longDescription:
          "You won't receive or be able to earn from any more {{appName}} in-store offers. Any earnings that you hadn't redeemed are lost, even if you opt back in. Amounts you've already redeemed can be used until they expire, as long as your account is active. You can opt back in at any time.",
      },
    },
    settings: {
      optedInDescription:
        "You're currently receiving {{appName}} in-store offers.\n\nIf you opt out, you'll stop receiving them and can't earn from any new ones. You'll permanently lose any earnings that you haven't redeemed, even if you opt back in. Amounts you've already redeemed stay available in your account.",
    },
  },
};
