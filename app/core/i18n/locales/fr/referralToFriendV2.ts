import type { LocaleTable } from '../LocaleTable';

export const referralToFriendV2: LocaleTable = {
  codeCopied: 'Code copié\u00a0!',
  advocateOff: 'Invitez un proche et recevez {{advocatePromo}} de réduction',
  friendPromoOff: 'Partagez votre code de {{friendPromo}} de réduction',
  header:
    'Recevez jusqu’à {{advocatePromoTotal}} de réduction en invitant vos proches sur {{appName}}.',
  termsAndConditions: 'Conditions générales',
  webViewTitle: 'Conditions de parrainage',
  restrictText: '{{limit}}\u00a0parrainages au maximum par client. Dans l’appli uniquement.',
  restrictTextUSStates: 'Ce programme n’est pas disponible dans les États RI, VT, ND et WA.',
  steps: {
    1: {
      title: 'Invitez vos proches sur {{appName}}',
      detail: 'Partagez votre code personnel avec vos proches et invitez-les à s’inscrire.',
    },
    2: {
      title: 'Votre proche reçoit {{friendPromo}}',
      detail:
        'Dès son premier achat d’au moins {{friendCondition}} avec {{appName}} et votre code, votre proche reçoit {{friendPromo}} de réduction et vous recevez {{advocatePromo}} de réduction sur votre prochain achat avec {{appName}}.',
    },
    3: {
      title: 'Recevez jusqu’à {{advocatePromoTotal}}',
      detail:
        'Vous pouvez inviter jusqu’à {{limit}}\u00a0proches, soit jusqu’à {{advocatePromoTotal}} de réduction sur votre compte. La promotion expire au bout de {{promoIndate}}\u00a0jours si elle n’est pas utilisée.',
    },
  },
};
