/*
 * Provides the French text for prompting a user to update the app, in a required and an optional
 * form. The two forms have their own title and body, while one pair of button labels is written
 * for both.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The titles are identical, so the body is what tells the two cases apart: the forced text says
 * the update must be installed to keep using the app, and the optional text only says that a new
 * version exists. Keep that condition out of the optional wording. Both bodies need appName.
 */
export const forceUpgrade: LocaleTable = {
  forceUpgradeTitle: 'Une mise à jour vous attend',
  forceUpgradeContent:
    'Une nouvelle version de l’appli {{appName}} est disponible. Installez-la pour continuer à utiliser l’appli.',
  optionalUpgradeTitle: 'Une mise à jour vous attend',
  optionalUpgradeContent: 'Une nouvelle version de l’appli {{appName}} est disponible.',
  confirmButton: 'Mettre à jour',
  cancelButton: 'Annuler',
};
