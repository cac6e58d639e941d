/*
 * Words a second variant of the referral programme in English, built around the total an inviter
 * can earn over several invitations. Its steps carry a title as well as a detail, and it adds
 * texts for the copied code and the terms page. Some key names match those in referralToFriend but
 * hold different content, so the two tables can't be swapped freely.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * restrictText states the referral limit here, while the excluded states are in
 * restrictTextUSStates. {{promoIndate}} must be a bare number because the text already adds
 * "days": 30 gives "after 30 days". Nothing here multiplies, so the caller must keep the figures
 * consistent: a limit of 5 at $10 each needs an advocatePromoTotal of $50.
 */
export const referralToFriendV2: LocaleTable = {
  codeCopied: 'Code copied!',
  advocateOff: 'Invite a friend, get {{advocatePromo}} off',
  friendPromoOff: 'Share your {{friendPromo}} off code',
  header: 'Earn up to {{advocatePromoTotal}} off when you invite friends to {{appName}}.',
  termsAndConditions: 'Terms and Conditions',
  webViewTitle: 'Referral T&Cs',
  restrictText: 'Limit {{limit}} referrals per customer. Available in-app only.',
  restrictTextUSStates: 'This program is not available  in RI, VT, ND and WA.',
  steps: {
    1: {
      title: 'Invite friends to {{appName}}',
      detail: 'Share your unique code with friends and invite them to sign up.',
    },
    2: {
      title: 'Your friend gets {{friendPromo}}',
      detail:
        'When your friend makes their first purchase of {{friendCondition}} or more with {{appName}} using your code, they’ll get {{friendPromo}} off and you’ll get {{advocatePromo}} off, applied to your next {{appName}} purchase.',
    },
    3: {
      title: 'Earn up to {{advocatePromoTotal}}',
      detail:
        'You can invite up to {{limit}} friends - that’s up to {{advocatePromoTotal}} off applied to your account. Promotion expires after {{promoIndate}} days if not used.',
    },
  },
  flight: {
    profile: {
      ctaRemove: 'Details',
    },
  },
};
