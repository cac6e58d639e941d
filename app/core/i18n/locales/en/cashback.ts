import type { LocaleTable } from '../LocaleTable';

export const cashback: LocaleTable = {
  inStore: {
    title: 'Your {{appName}} in-store offers',
  },
  card: {
    membershipExclusive: 'Crest Exclusive',
    merchantDistance: ' • {{merchantDistance}}',
  },
  offerDetail: {
    payBtn: 'Pay in-store now',
    addToWalletTime: 'Your earnings will be added to your wallet 3 days after your purchase.',
    terms:
      'Valid on eligible purchases only. Earnings are not real cash and accessible when your in-store earnings balance exceeds $10.',
    singleUse: '(single use only)',
    unlimitedUse: '(unlimited use)',
    maximumSpend: 'Spend {{amount}} or less',
    minimumSpend: 'Spend {{amount}} or more',
    expiryInDays: 'Offer expires in {{days}} days',
    expiryToday: 'Offer expires today',
    selectLocations: "Only at selected {{merchantName}} <a href='#'>locations</a>",
    closestLocations: "See closest {{merchantName}} <a href='#'>locations</a>",
    membershipExclusive: 'Crest Exclusive',
    activateBtn: 'Activate offer',
    activatingBtn: 'Activating offer',
    activateSuccess: 'Your  offer is activated and ready to shop! 🎉',
    activateFailure: 'Sorry, something went wrong. Please try again later.',
  },
  merchantLocations: {
    title: '{{merchantName}} Locations',
    away: 'away',
  },
  howItWorks: {
    backTitle: 'Back',
    title: '{{appName}} in-store offers',
    helpCenter: 'Help Center',
    body: 'Shop {{appName}} in-store offers to earn a portion of your purchases back, then apply your earnings to future {{appName}} purchases, online or in-store!',
    offer: {
      title: 'How do I earn with {{appName}} in-store offers?',
      p1: "You'll only earn from eligible in-store purchases that you make with the {{activeLMCardName}} Card at participating merchants. {{appName}} applies the offer automatically when you pay.",
    },
    location: {
      title: 'Where can I use {{appName}} in-store offers?',
      p1: "You'll earn on <b>in-store transactions</b> at participating merchants. Find them on the In-Store tab of the {{appName}} app. Online purchases don't earn.",
    },
    progress: {
      title: 'Where can I see my progress?',
      p1: 'Go to the Rewards tab of the {{appName}} app to see:',
      p2: '- Your {{appName}} in-store offers balance\n- Your next redemption goal\n- Your lifetime earnings',
    },
    receive: {
      title: 'When will I receive my earnings?',
      p2: "If your earnings are missing, please check the terms of the offer first. If they still don't show, contact our <a href='#'>Help Center</a>.",
    },
    redeem: {
      title: 'How do I redeem my earnings?',
      p1: "You can redeem your {{appName}} in-store earnings once your balance reaches $10. Until then, you won't see the Redeem button.",
      p2: 'Go to the Rewards tab of the {{appName}} app.',
      p3: 'Tap View on the {{appName}} in-store offers tile.',
      p4: 'Tap Redeem, choose $10, $20 or $50, then tap Continue. {{appName}} takes the amount from your balance.',
      p5: 'Shop with {{appName}}, online or in-store. The amount comes off your next purchase that is at least $1 above it.',
      p6: '{{appName}} applies one redemption per order, in the order you made them.',
      p7: 'The amount is spread equally over your 4 payments.',
      p8: 'Use your redemption within 3 months, before it expires.',
    },
    redemptionExpire: {
      title: 'Do redemptions expire?',
      p1: 'Yes. A redemption expires 3 months after you make it.',
    },
    earningsExpire: {
      title: 'Do my {{appName}} in-store earnings expire?',
      p1: "Yes. Earnings that you haven't redeemed expire 12 months after your last {{appName}} transaction. Your account must not be closed or suspended.",
    },
    optOutIn: {
      title: 'How do I opt out or back in?',
      p1: 'Go to the My {{appName}} tab.',
      p2: 'Tap the settings icon at the top right.',
      p3: 'Select {{appName}} in-store offers settings.',
    },
  },
  wallet: {
    title: '{{appName}} in-store offers',
  },
  optIn: {
    prompt: {
      title: 'Earn when you shop in-store',
      body: "Get a portion of your purchases back.\nIt's free to join.",
      button: 'Learn more',
    },
    modal: {
      title: 'Earn when you shop in-store with {{appName}}',
      description:
        'Shop <b>{{appName}} in-store offers</b> at participating merchants then apply your earnings to future {{appName}} purchases, online or in-store!',
      offersReady: 'See offers',
      noOffersReady: 'OK, got it',
      offers: {
        title: 'Browse {{appName}} in-store offers in app',
        description: 'See offers on the in-store tab, then shop!',
      },
      payWithCard: {
        title: 'Pay with your {{activeLMCardName}} Card in-store',
        description: 'Pay with {{appName}} in-store to earn',
      },
      redeem: {
        title: 'Apply to future {{appName}} purchases',
        description: 'Spend earnings on {{appName}}, online or in-store!',
      },
    },
    toast: {
      success: 'Your {{appName}} in-store offers are now available  🎉',
      error: 'Sorry, something went wrong. Please try again later.',
    },
  },
  optOut: {
    bottomSheet: {
      title: 'Don’t want to receive {{appName}} in-store offers?',
      cancelBtn: 'Keep {{appName}} in-store offers',
      continueBtn: 'Opt-out of {{appName}} in-store offers',
    },
    confirmed: {
      title: 'You’ve opted out',
      continue: 'Continue',
    },
    toast: {
      error: 'Sorry, something went wrong. Please try again later.',
    },
  },
  balance: {
    title: '{{appName}} in-store offers',
    formattedBalance: 'earnings balance',
    viewBtn: 'View',
    unavailable: 'Temporarily unavailable',
  },
  promo: {
    title: 'Earn $10 back per month!',
    body: 'Customers earn an average of $10 back per month from shopping in-store offers.',
  },
  redeem: {
    title: 'Earnings balance',
    btn: 'Redeem',
    goal: 'Redeem goal',
    nextGoal: 'Next redeem goal',
    goalPrefix: 'Reach',
    lifetimeCashback: 'Lifetime earnings',
  },
  redeemPromotion: {
    title: 'Redeem 🎉',
    description:
      "Redeem earnings in $10, $20, or $50 amounts. Redemption automatically applied at checkout on your next qualifying spend and expires 3 months from the day it's created.",
    button: 'Continue',
    success: 'Your redemption will be applied to your next qualifying spend',
    error: 'Sorry, something went wrong. Please try again later.',
    promoTitle: 'Get {{amount}} off in-store or online',
    promoDescription: 'when you spend {{amount}} or more',
  },
  availablePromotion: {
    title: 'In-store earnings ready to use',
    description: {
      one: "We'll apply it to your next order",
      other: 'One redemption applied per order',
    },
  },
  settings: {
    title: '{{appName}} in-store offers settings',
    subtitle: '{{appName}} in-store offers',
    optIn: 'Opt-in',
    optOut: 'Opt-out',
    optedOutDescription:
      'Shop {{appName}} in-store offers at participating merchants then apply your earnings to future  {{appName}} purchases, online or in-store!',
  },
  earningsArrived: {
    toast: 'Cha-ching! Your in-store earnings have arrived! 🎉',
  },
};
