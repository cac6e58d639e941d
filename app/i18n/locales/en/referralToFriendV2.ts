import type { LocaleTable } from '../LocaleTable';

export const referralToFriendV2: LocaleTable = {
  codeCopied: 'Code copied!',
  advocateOff: 'Invite a friend, get {{advocatePromo}} off',
  friendPromoOff: 'Share your {{friendPromo}} off code',
  header: 'Earn up to {{advocatePromoTotal}} off when you invite friends to {{appName}}.',
  termsAndConditions: 'Terms and Conditions',
  restrictText: 'Limit {{limit}} referrals per customer. Available in-app only.',
  restrictTextUSStates: 'This program is not available  in RI, VT, ND and WA.',
  steps: {
    1: {
      title: 'Invite friends to {{appName}}',
      detail: 'Share your code with your friends and family.',
    },
    2: {
      title: 'They get {{friendPromo}} off',
      detail:
        'When they spend {{friendCondition}} or more on their first {{appName}} purchase, they get {{friendPromo}} off and you get {{advocatePromo}} off your next purchase.',
    },
    3: {
      title: 'Earn up to {{advocatePromoTotal}}',
      detail:
        'You can invite up to {{limit}} friends and earn up to {{advocatePromoTotal}} off. Each reward is valid for {{promoIndate}}.',
    },
  },
  flight: {
    profile: {
      ctaRemove: 'Details',
    },
  },
};
