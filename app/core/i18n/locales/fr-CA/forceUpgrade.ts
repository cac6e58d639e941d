/*
 * Holds the French Canadian text of two app update prompts, one required and one optional, with
 * their confirm and cancel buttons.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The two titles read the same; the difference lies in the content. The forced text says the
 * update must be installed to keep using the app, and the optional text leaves that sentence out,
 * so the two must not be merged.
 */
export const forceUpgrade: LocaleTable = {
  forceUpgradeTitle: "C'est l'heure de la mise à jour",
  forceUpgradeContent:
    "Une nouvelle version de l'application {{appName}} est offerte. Installez-la pour continuer à utiliser l'application.",
  optionalUpgradeTitle: "C'est l'heure de la mise à jour",
  optionalUpgradeContent: "Une nouvelle version de l'application {{appName}} est offerte.",
  confirmButton: 'Mettre à jour',
  cancelButton: 'Annuler',
};
