import type { LocaleTable } from '../LocaleTable';

export const referralToFriend: LocaleTable = {
  message:
    'Salut\u00a0! Achetez maintenant et payez plus tard, en 3\u00a0fois sans intérêts. Essayez {{appName}} avec mon code {{advocateCode}} et recevez {{friendPromo}} de réduction sur votre premier achat. Achat minimum de {{friendCondition}}. Voir conditions.',
  friendTitle: 'Recevez {{friendPromo}} de réduction sur votre premier achat avec {{appName}}.',
  howReferralsWork: 'Comment ça marche',
  share: 'Partager',
  tryAgain: 'Réessayer',
  defaultError: 'Une erreur s’est produite.',
};
