/*
 * Explains preorders in Canadian French: each item is paid for once the retailer has it ready, and
 * a deposit line has its own label.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * depositItemLabel is in lower case, unlike the heading, so it reads as a label within a line and
 * not as a title.
 */
export const purchaseAgreement: LocaleTable = {
  infoHeading: 'Les précommandes',
  infoBody:
    "Une précommande est un achat dont certains articles ne sont pas encore prêts à être expédiés. Vous payez chaque article lorsque le détaillant l'a préparé; il apparaît alors dans vos commandes en cours.",
  depositItemLabel: 'acompte',
};
