import type { LocaleTable } from '../LocaleTable';

export const purchaseAgreement: LocaleTable = {
  infoHeading: 'Les précommandes',
  infoBody:
    'Une précommande est un achat dont certains articles ne sont pas encore prêts à être expédiés. Vous payez chaque article lorsque le magasin l’a préparé\u00a0; il apparaît alors dans vos commandes en cours.',
  depositItemLabel: 'acompte',
};
