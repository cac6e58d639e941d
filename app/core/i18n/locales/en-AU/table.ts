/*
 * Holds the texts in which Australian English has its own wording. The table is searched before
 * the one of en, so it needs only the ids that differ, and an id that isn't found here goes on to
 * en. The path of keys from the top is the id that code passes to `t`. Names in double braces are
 * filled in at the lookup: the app and membership names come from the settings unless the caller
 * gives others, and the rest must come from the caller under exactly the same name.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * An entry hides the one of en completely, so a change there doesn't reach the ids below. Renaming
 * a key doesn't break the build: the lookup falls back to en, or is marked and reported as
 * missing. Some texts carry markup (a, b, p) and have to be shown by something that understands
 * it, and most of their links are filled in by the caller. Fees and periods are written out, not
 * filled in: the late fee of $10 and $7 stands in three texts, and the wait of 12 months in three
 * others, so each has to be changed together.
 */
export const table: LocaleTable = {
  launch: {
    taglines: {
      0: {
        2: 'Never pay interest.',
      },
    },
  },
  creditLimit: {
    disclaimer: {
      text: "This is the estimated amount you can spend with your account, including any potential tips that you may add to your purchase if tipping is available. It isn't guaranteed, and some retailers may set their own limits.",
    },
  },
  lumoraCard: {
    howItWorks: {
      where: {
        'p1-active-member':
          'You can use the {{appName}} {{membershipName}} Card at nearly any merchant that accepts {{walletName}}. Select the card in your {{walletName}} wallet, then tap your phone.',
        'p2-active-member':
          'The {{appName}} {{membershipName}} Card can only be used in Australia for purchases made with {{walletName}}.',
        'p3-active-member':
          'Restrictions include but not limited to Gambling, Adult Services, Telemarketing and some financial related transactions [e.g. money transfers]',
      },
      usage: {
        'p1-active-member': 'At the checkout, open your {{walletName}} wallet and select the card.',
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
  search: {
    bar: {
      placeholder: 'Search brands, stores...',
    },
  },
  loyaltyV2: {
    gpc: {
      spots: {
        full: 'All spots filled. Looks like you just missed out! Join another team below to take part in the challenge.',
        fullJoined: 'All spots filled',
      },
      terms:
        "Join a team of {{teamLimit}} and get rewarded when you shop with Lumora. Make {{purchaseCount}} purchases as a team during the challenge to earn {{points}} bonus Nuvra Rewards points. <a href='{{termsAndConditionsLink}}'>View T&C's</a>",
      howItWorks: {
        title: 'How it works',
        first: 'Join the challenge to create a team of {{teamLimit}} {{appName}} shoppers.',
        second:
          'Each team member must make a purchase by <b>{{endDate}}</b>. You can make more than one to help your team reach its goal of {{purchaseCount}} purchases.',
        third:
          'Once the team goal is achieved, each team member that made at least 1 purchase will receive an extra <b>{{points}} Nuvra points</b>.',
        fourth:
          'Invite friends to join your team and take part in the challenge to earn an additional {{points}} bonus points.',
        fifth:
          "Ensure you are <a href='{{optedIn}}'>opted in</a> to receive push notifications to stay up to date with your team's progress.",
      },
      unsuccessfulTeam: 'Looks like you just missed out this time.',
      unsuccessfulUser:
        'Your teammates completed the challenge and earned {{points}} points. Help them reach the goal next time.',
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
    flight: {
      profile: {
        ctaRemove: 'Details',
      },
    },
  },
  membership: {
    signUp: {
      faqs: {
        answer1:
          '<p>Use the {{appName}} {{membershipName}} Card anywhere you can tap and go with {{platform}} Pay, and pay in 4 interest-free instalments.</p>',
        answer2:
          '<p>You can use it at nearly any merchant that accepts {{platform}} Pay, in Australia only.</p><p>Restrictions include but not limited to Gambling, Adult Services, Telemarketing and some financial related transactions [e.g. money transfers]</p>',
        answer3:
          '<p>Your available spend amount is an estimate that changes with your spending. You can see it on the In-Store tab.</p>',
      },
    },
    confirmPurchase: {
      description:
        'Your {{appName}} {{membershipName}} Card subscription renews automatically every month. You can cancel anytime. ',
      termsAndConditions:
        "By continuing, you agree to the <a href='{{termsAndConditionsLink}}'>Terms of Service</a>, and to a charge of {{price}}/month today and every month until you cancel. You can cancel in the My {{appName}} section before your renewal date. After you cancel, you can't open a new card account for 12 months. The subscription isn't transferable, and renewals aren't refundable.",
    },
    confirmation: {
      title: 'Great! Your payment was successful',
      description: {
        card: 'Tap continue to replace the existing card with the {{appName}} {{membershipName}} Card in your {{platform}} wallet.',
        noCard:
          'Simply continue and add the {{appName}} {{membershipName}} Card to your {{platform}} wallet.',
      },
      termsAndConditions:
        "By tapping “{{buttonText}}”, you accept the <a href='{{termsAndConditionsLink}}'>Terms of Service</a>. If a scheduled payment fails, a late fee of $10 may apply, and a further $7 if it’s still overdue after 1 week.",
    },
    management: {
      subTitle:
        "You've cancelled the {{appName}} {{membershipName}} Card, you can signup again on {{reeligibleDate}}.",
      statusMessage: {
        userCancelled: '{{appName}} {{membershipName}} Card was cancelled on {{cancelledDate}}.',
        ctaRenew: '',
      },
    },
    cancellation: {
      lockout:
        'Unfortunately, there will be a <b>12 month waiting period</b> before you can sign up to {{membershipName}} Card again.',
    },
    cancelled: {
      questions: {
        2: {
          answer:
            'You can sign up for the {{appName}} {{membershipName}} Card again 12 months from your cancellation date, through the settings page.',
        },
      },
    },
  },
  idv: {
    idvError: {
      membership: {
        title: "Sorry, we couldn't set up the card right now",
        description:
          'Crest card is part of our invite-only program and is available only to a select group of users.',
        cta: 'Ok, got it',
      },
    },
  },
  cashback: {
    offerDetail: {
      description:
        'Offer automatically applied at checkout. Earnings received in 4+ days and can be applied to future {{appName}} purchases.',
      inStoreOnly: 'In-store offer only',
      multiVisit: 'Earn reward up to {{minimumVisits}} times',
      cumulativeVisit: 'Earn over one or more transactions',
      maximumReward: 'Earn up to {{amount}} back',
      merchantTermsAndConditions: '{{merchantName}} terms and conditions',
    },
    howItWorks: {
      receive: {
        p1: 'Your earnings will arrive at least 4+ days after your transaction.',
      },
    },
    optIn: {
      modal: {
        termsAndConditionsTitle: 'Terms and conditions',
        termsAndConditions:
          "We use your spending information to provide you with personalised {{appName}} in-store offers. See <a href='#'>terms and conditions</a> for more information.",
      },
    },
    optOut: {
      bottomSheet: {
        longDescription:
          "If you opt out, you won't receive any more {{appName}} in-store offers, we'll no longer use your spending information for them, and you can't claim any new ones. You'll permanently lose any earnings that you haven't redeemed, even if you opt back in.",
      },
      confirmed: {
        description:
          "You won't receive any more {{appName}} in-store offers, and you've lost any earnings that you hadn't redeemed.",
        longDescription:
          "You won't receive or be able to claim any more {{appName}} in-store offers. Any earnings that you hadn't redeemed are lost, even if you opt back in. Amounts you've already redeemed can be used until they expire, as long as your account is active. You can opt back in at any time.",
      },
    },
    settings: {
      optedInDescription:
        "You're currently receiving {{appName}} in-store offers.\n\nIf you opt out, you'll stop receiving them, we'll no longer use your spending information for them, and you can't claim any new ones. You'll permanently lose any earnings that you haven't redeemed, even if you opt back in. Amounts you've already redeemed stay available in your account.",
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
