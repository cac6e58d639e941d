import type { LocaleTable } from '../LocaleTable';

export const table: LocaleTable = {
  auth: {
    reducer: {
      'auth/LOGIN_ERROR': {
        email_exists_in_another_region:
          'This email is associated with a {{appName}} account in another country. Please create a new account with a different email.',
      },
    },
  },
  myLumora: {
    unregulatedCreditNote: '{{appName}} is unregulated credit. Use responsibly.',
  },
  lumoraCard: {
    howItWorks: {
      legacy: {
        body: 'Before you pay, <b>open the {{appName}} app</b> to activate our Card, then tap your phone at the checkout.',
      },
      what: {
        title: 'What is the {{appName}} Card?',
        p1: "It's a digital card that lives in your phone's wallet. It's {{appName}}'s card, not yours: each time you use it, we pay the store for your purchase.",
        p2: 'You then repay {{appName}} for what you bought with the {{appName}} Card in 4 {{repayment}}s, always interest-free. Each use is a separate agreement.',
      },
      'how-much': {
        p1: "Your Available to Spend amount is on the In-Store tab. It's an estimate and isn't guaranteed. Some retailers set their own limits.",
        p2: 'We take a few factors into consideration when determining your Available to Spend amount:',
        p3: "• Your history of paying on time\n• How long you've been using {{appName}}",
        p4: 'To find out more, read ',
        p4Link: 'our help article.',
      },
      usage: {
        p1: "When you're at a participating store, open the app to authorise our Card. You'll repay your purchase in 4 {{repayment}}s.",
        legacy: {
          p2: 'Go to the {{tabName}} tab and tap Authorise and pay in-store.',
        },
        p3: "Tap to pay with {{activeLMCardName}} Card - it's easy, safe, and contactless! For some stores, you'll need to enter your PIN after you tap to pay for larger purchases.",
      },
      'set-pin': {
        p3: "The {{activeLMCardName}} Card is {{appName}}'s card, so its PIN is only for authorising purchases that you repay in 4 {{repayment}}s.",
        button: 'Set or update a PIN for our {{activeLMCardName}} Card',
      },
      returns: {
        p3: 'When the store is ready, <b>tap your phone</b> on the card reader to have your purchase refunded to our Card.',
        button: 'Return an order in-store now',
      },
      termsAndConditions:
        "<a href='{{termsAndConditionLink}}'>T&C's</a> and eligibility criteria apply. {{appName}} is a form of credit and late fees may apply.",
    },
  },
  POS: {
    card: {
      lumoraCard: {
        setupComplete: {
          phone: {
            title: 'Your Card is ready to use!',
          },
        },
        availToSpend: {
          ctaCalcPayments: 'Payment Calculator',
        },
        checkout: {
          explanation:
            '{{appName}} will charge the purchase price plus any other charges from the store, such as tips. To see the 4 {{repayment}}s, use the Payment Calculator.',
        },
        paymentSuccess: {
          desc: 'order with {{merchantName}}',
          tAndCs:
            "We’ve emailed you your payment schedule and the <a href='{{termsAndConditionLink}}'>terms</a>. If you pay late, a £6 late fee may apply and the total late fees payable depends on your order value. Paying late may also lower how much you can spend in future. You can cancel automatic payments at any time.",
        },
        paymentAndTerms: {
          tAndCs: {
            lmCard:
              "By pressing pay with the {{activeLMCardName}} Card, you confirm that you're 18 or over and accept the <a href='{{termsAndConditionLink}}'>T&Cs</a>. You acknowledge that {{appName}} is a form of credit and that late fees may apply, depending on your order value. You authorise automatic card payments under section 4 of the T&Cs, which you can cancel at any time.",
          },
        },
        educationCardInStore: {
          title: 'Tap and pay in-store with our {{appName}} Card',
          text: 'Shop in-store with our {{appName}} Card, then pay it off in 4, always interest-free. Late Fees apply.',
          termsLinkText: 'T&C’s ',
          termsText:
            'and eligibility criteria apply. {{appName}} is a form of credit and late fees may apply.',
        },
        educationCardStores: {
          text: 'Go to the <b>{{tabName}}</b> tab to see where you can use our {{appName}} Card near you.',
        },
        educationCardActivate: {
          title: 'Authorise our Card in our {{appName}} app, every time',
        },
        returnInit: {
          header: 'Returning an order in-store',
          android:
            'Tap the button below to start your return. Then, tap your phone at the register.',
          ios: 'Tap the button below to start your return. Then, tap your phone at the register.',
          footer:
            'It may take up to 10 days for your refund to be reflected in your {{appName}} account.',
          button: "Refund via {{appName}}'s Card",
        },
        pinNativeContainer: {
          default: {
            header: 'Manage PIN for our {{activeLMCardName}} Card',
          },
          PINCode: {
            confirm: 'Confirm the PIN for our {{activeLMCardName}} Card',
          },
          termsAndConditions:
            "This is {{appName}}'s Card. It’s not your card. Each time you use it, we pay for the purchase and you repay us in 4 parts. <a href='{{hiwLink}}'>See How it works.</a>",
        },
      },
      addToWallet: {
        hiwText:
          "This is {{appName}}'s Card. It's not your card. Each time you use it, we pay for the purchase and you repay us in 4 parts. <a href='{{hiwLink}}'>See How it works.</a>",
      },
    },
  },
  consumer: {
    flight: {
      eligibilityCriteria: {
        subheading:
          "New {{appName}} customers earn 500 bonus Qantas Points on their first purchase, then 1 point per £1 spent, up to 5,000 points. Existing customers earn points once they've spent £1,000.",
      },
    },
    promoWallet: {
      termsAndConditions:
        "Open only to UK residents aged 18 years or over, excluding Northern Ireland. This voucher gives {{currency}}{{discount}}{{percentage}} off one{{onlineOrInstore}} {{appName}} order of {{amountCurrency}}{{minimumAmount}} or more. It is valid until {{endDate}}, for a single transaction and for the first redemption only. One voucher per customer. It can't be combined with any other offer, transferred, or redeemed for cash, and it isn't reissued if the order is refunded. All purchases are subject to the Terms of Service.",
      link: " Click <a href='{{termsAndConditionsLink}}'>here</a> for full promotional terms and conditions.",
      nolink: ' See promotions email for full promotional terms and conditions.',
    },
    communicationSettings: {
      personalizedAds: {
        desc: "If you turn off personalised ads, you'll still see the same number of ads in {{appName}}, but they may be less relevant to you.",
        personalizedAds: 'Personalised ads',
      },
    },
    privacyPolicy: {
      subtitle: 'Find legal information and terms for {{appName}} products and services.',
    },
  },
  preApprovals: {
    reducer: {
      errors: {
        PRE_APPROVAL_FLOW_FAILURE: {
          chargeback_pending:
            'For security purposes, we have suspended your account. Please contact the {{appName}} Support team on 020 7946 0123 for help to access your account.',
          defaultError: {
            phoneNumber: '020 7946 0123',
          },
        },
      },
    },
  },
  register: {
    preApprovedSpend: {
      nuvraOptIn: {
        joinNuvra:
          "Join Nuvra Rewards for free and get <b>£5 off your first purchase</b> <a href='{{learnMoreLink}}'>Learn More</a>",
        learnMoreBottomSheet: {
          subHeader:
            "Join Nuvra to get <b>£5 off your first purchase. You'll</b> also earn <b>40 points</b> on all purchases <b>over £25</b> with your final payment.",
        },
      },
    },
    reducer: {
      errors: {
        REGISTER_ERROR: {
          conflict:
            'Whoops, looks like you already have a {{appName}} account with this email. Please log in to that account.',
          existing_phone_number:
            'Whoops, it looks like you already have a {{appName}} account. Please go back and log in with the email address you used to create it.',
        },
      },
    },
  },
  search: {
    bar: {
      placeholder: 'Search brands, stores...',
    },
  },
  sharedComponents: {
    inAppBrowserBottomSheet: {
      payBetterTitle: 'Buy now. Pay later',
    },
  },
  loyaltyV2: {
    hubTutorial: {
      offers: {
        offerText: '£{{value}} off any store on {{appName}}',
      },
    },
    orderDetail: {
      section: {
        messageNotEnrolled: 'Join Nuvra Rewards today.',
      },
    },
    firstSixtyDays: {
      joinNuvra: 'Join Nuvra Rewards and claim £5 off your second purchase',
    },
  },
  favorites: {
    wishlists: {
      totalPrice: 'Total cost: £{{price}}',
      listNamingSuggestions: {
        name0: 'Birthday',
        name1: 'Christmas',
        name2: 'Anniversary',
        name3: 'Exercise',
      },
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
    unregulatedCreditNoteHtml:
      "{{appName}} is unregulated credit. Use responsibly. <a href='https://www.varnel.example/en-GB/refer-terms'>T&Cs</a> & late fees apply",
    unregulatedCreditNotePlain:
      '{{appName}} is unregulated credit. Use responsibly. T&Cs (https://www.varnel.example/en-GB/refer-terms) & late fees apply',
  },
  guest: {
    whatIsLumora: {
      description: 'Get up to £400 to spend on your favorite brands.',
    },
  },
};
