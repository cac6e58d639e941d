/*
 * Prompts for a new app version, in a mandatory and an optional wording that share one pair of
 * button labels.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Both titles read the same, so the content line alone tells the user whether updating is
 * required: the forced text says they need to update to continue, and the optional text only says
 * a new version exists.
 */
export const forceUpgrade: LocaleTable = {
  forceUpgradeTitle: "It's time for an update",
  forceUpgradeContent:
    "There's a new version of the {{appName}} app available. You'll need to update to continue using the app.",
  optionalUpgradeTitle: "It's time for an update",
  optionalUpgradeContent: "There's a new version of the {{appName}} app available.",
  confirmButton: 'Upgrade Now',
  cancelButton: 'Cancel',
};
