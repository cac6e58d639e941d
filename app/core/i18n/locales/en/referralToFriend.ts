/*
 * Words the invite-a-friend programme in English, from the explanation and the three steps to the
 * message a customer sends. Two rewards run through it: advocatePromo goes to the person inviting
 * and friendPromo to the person invited, so swapping them would promise the wrong amount. The
 * friend's reward depends on spending at least friendCondition.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Amounts need their currency sign, since the text adds none. {{promoIndate}} must include its
 * unit here: "30 days" gives "It's valid for 30 days." The steps keys 1 to 3 are stored as strings
 * and enumerate in ascending order. profileCard.subtitle contains an anchor tag around its terms
 * text, so it needs a renderer that understands markup, and termsLink has to be supplied as the
 * link target.
 */
export const referralToFriend: LocaleTable = {
  header: 'Invite a friend, get {{advocatePromo}} off',
  describe:
    'Get {{advocatePromo}} off your next purchase when a friend joins {{appName}} and spends {{friendCondition}} or more.',
  referralText: 'You can refer up to {{limit}} friends.',
  restrictText:
    'This program is not available in Rhode Island, Vermont, North Dakota and Washington.',
  message:
    'Hey! Shop now and pay later in 4 interest-free payments. Try {{appName}} using my code {{advocateCode}} and you’ll get {{friendPromo}} off your first purchase. Minimum purchase of {{friendCondition}}. Terms apply.',
  friendTitle: 'Get {{friendPromo}} off your first {{appName}} purchase.',
  termsApply: 'Terms apply.',
  howReferralsWork: 'How it works',
  share: 'Share',
  startSharing: 'Start sharing',
  code: 'YOUR CODE',
  tryAgain: 'Try again',
  defaultError: 'Something went wrong.',
  steps: {
    1: {
      detail: 'Share your code with your friends and family.',
    },
    2: {
      detail:
        'When they spend {{friendCondition}} or more on their first {{appName}} purchase, they get {{friendPromo}} off.',
    },
    3: {
      detail: "You get your reward too. It's valid for {{promoIndate}}.",
    },
  },
  profileCard: {
    title: 'Give your friends {{friendPromo}} off',
    subtitle: "Invite them now. <a href='{{termsLink}}'>Terms apply.</a>",
  },
};
