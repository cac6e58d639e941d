/*
 * Canadian French text for a referral screen that presents the offer, its limits and a three-step
 * explanation. The same reward tokens recur in the headings and the steps, so one set of values
 * has to serve the whole screen for the figures to agree.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Nothing here works out advocatePromoTotal from the other tokens, so the caller must pass figures
 * that match: with a limit of 5 and an advocatePromo of 10 $, the total should be 50 $. The keys 1
 * to 3 under steps become the strings "1" to "3" at run time and are enumerated in ascending
 * order, which is the reading order. The state codes in restrictTextUSStates are fixed text, not a
 * token, so a change to that list means editing the string in each locale that carries it.
 */
export const referralToFriendV2: LocaleTable = {
  codeCopied: 'Code copié!',
  advocateOff: 'Invitez un ami, obtenez {{advocatePromo}} de rabais',
  friendPromoOff: 'Partagez votre code de {{friendPromo}} de rabais',
  header: "Obtenez jusqu'à {{advocatePromoTotal}} de rabais en invitant vos amis sur {{appName}}.",
  termsAndConditions: 'Conditions générales',
  webViewTitle: 'Conditions de recommandation',
  restrictText:
    "Maximum de {{limit}}\u00a0recommandations par client. Dans l'application seulement.",
  restrictTextUSStates: "Ce programme n'est pas disponible dans les États RI, VT, ND et WA.",
  steps: {
    1: {
      title: 'Invitez vos amis sur {{appName}}',
      detail: "Partagez votre code personnel avec vos amis et invitez-les à s'inscrire.",
    },
    2: {
      title: 'Votre ami obtient {{friendPromo}}',
      detail:
        "Dès son premier achat d'au moins {{friendCondition}} avec {{appName}} et votre code, votre ami obtient {{friendPromo}} de rabais et vous obtenez {{advocatePromo}} de rabais sur votre prochain achat avec {{appName}}.",
    },
    3: {
      title: "Obtenez jusqu'à {{advocatePromoTotal}}",
      detail:
        "Vous pouvez inviter jusqu'à {{limit}}\u00a0amis, soit jusqu'à {{advocatePromoTotal}} de rabais sur votre compte. La promotion expire après {{promoIndate}}\u00a0jours si elle n'est pas utilisée.",
    },
  },
};
