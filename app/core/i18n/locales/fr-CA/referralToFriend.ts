/*
 * Canadian French text for inviting a friend: the message to send, the friend's offer title, and
 * the share, retry and error labels.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The double-brace tokens stay literal in this table and must be filled before display. The
 * friendPromo value has to bring its own currency or percent sign, because the text adds none: "10
 * $" gives "obtenez 10 $ de rabais".
 */
export const referralToFriend: LocaleTable = {
  message:
    "Salut! Achetez maintenant et payez plus tard, en 4\u00a0versements sans intérêts. Essayez {{appName}} avec mon code {{advocateCode}} et obtenez {{friendPromo}} de rabais sur votre premier achat. Achat minimum de {{friendCondition}}. Des conditions s'appliquent.",
  friendTitle: 'Obtenez {{friendPromo}} de rabais sur votre premier achat avec {{appName}}.',
  howReferralsWork: 'Comment ça fonctionne',
  share: 'Partager',
  tryAgain: 'Réessayer',
  defaultError: "Une erreur s'est produite.",
};
