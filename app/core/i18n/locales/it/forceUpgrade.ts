/*
 * Italian wording for two update prompts. The forced text says updating is needed to keep using
 * the app, while the optional one just announces a new version.
 */
import type { LocaleTable } from '../LocaleTable';

export const forceUpgrade: LocaleTable = {
  forceUpgradeTitle: 'È ora di aggiornare',
  forceUpgradeContent:
    'È disponibile una nuova versione dell’app {{appName}}. Aggiornala per continuare a usarla.',
  optionalUpgradeTitle: 'È ora di aggiornare',
  optionalUpgradeContent: 'È disponibile una nuova versione dell’app {{appName}}.',
  confirmButton: 'Aggiorna ora',
  cancelButton: 'Annulla',
};
