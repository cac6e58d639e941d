import type { LocaleTable } from '../LocaleTable';

export const ghostCard: LocaleTable = {
  appOnlyBadge: "Dans l'appli",
};
