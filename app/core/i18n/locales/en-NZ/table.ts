import type { LocaleTable } from '../LocaleTable';

export const table: LocaleTable = {
  launch: {
    taglines: {
      0: {
        2: 'Never pay interest.',
      },
    },
  },
  POS: {
    card: {
      lumoraCard: {
        paymentSuccess: {
          tAndCs:
            "A late fee of $10 may apply if a scheduled payment fails, and a further $7 may apply if it’s still overdue after 1 week. Check the <a href='{{termsAndConditionLink}}'>Terms & Conditions</a> for details.",
        },
        educationCardActivate: {
          button: 'Get started',
        },
      },
      addToWallet: {
        directToWallet: {
          termsAndConditions:
            "By setting up the {{activeLMCardName}} Card, you accept the <a href='{{termsAndConditionsLink}}'>Terms of Service</a>. If an automatic payment fails, a late fee of $10 may apply, and a further $7 if it’s still overdue after 1 week.",
        },
      },
    },
  },
  consumer: {
    communicationSettings: {
      personalizedAds: {
        desc: "If you turn off personalised ads, you'll still see the same number of ads in {{appName}}, but they may be less relevant to you.",
        personalizedAds: 'Personalised ads',
      },
    },
  },
  preApprovals: {
    reducer: {
      errors: {
        PRE_APPROVAL_FLOW_FAILURE: {
          chargeback_pending:
            'For security purposes, we have suspended your account. Please contact the {{appName}} Support team on 0800 555 012 for help to access your account.',
          defaultError: {
            phoneNumber: '0800 555 012',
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
  referralToFriendV2: {
    header: 'Once they’ve signed up you both get {{advocatePromo}} off your next purchase.',
    steps: {
      2: {
        detail:
          'When your friend makes their first purchase of {{friendCondition}} or more with {{appName}} using your code, they’ll get {{friendPromo}} off and you’ll get {{advocatePromo}} off, applied to your account.',
      },
      3: {
        title: 'Invite more friends',
        detail: 'You can share with more of your friends and family now.',
      },
    },
  },
  guest: {
    whatIsLumora: {
      description: 'Get up to $600 to spend on your favorite brands.',
    },
    inAppBrowserBottomSheet: {
      tagline: {
        1: 'Shop now. Pay later',
      },
    },
  },
};
