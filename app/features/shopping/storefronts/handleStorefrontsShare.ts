/*
 * Shares a store's storefront: it takes the given link or makes one, logs the press, opens the
 * system's share sheet and logs again if the sheet reports success. Errors end here, so callers
 * can await it without a catch of their own.
 */
import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import { createBranchLink } from '#/features/service/links/shareLinks';
import { openShareSheet } from '#/platform/system/share';
import { logStorefrontShareEvent } from './storefrontAnalytics';
import { getDesktopUrl, getStorefrontsLink } from './storefrontLinkHelpers';
import type { StorefrontAnalytics, StorefrontStore } from './types';

const FEATURE = 'Storefronts Share';

/**
 * `Object(error)` makes the lookup work on null and undefined too. 'DuplicateResourceError' and
 * 'duplicate_resource' both match, whatever their case.
 */
const isAliasTaken = (error: unknown) => /duplicate.?resource/i.test(String(Object(error).code));

/** Whoever shares a store first makes its alias; everybody after them shares that link. */
const makeLink = async (store: StorefrontStore) => {
  const alias = encodeURIComponent(store.name?.replace(/\s/g, '') ?? '');
  try {
    const link = getStorefrontsLink(store);
    return await createBranchLink(link, FEATURE, [FEATURE], getDesktopUrl(store), alias);
  } catch (error) {
    // A taken alias still leads to a usable link, built by hand from the host and the alias. Other
    // errors give undefined, which ends the sharing.
    return isAliasTaken(error) ? `https://${settings.branchLinkHost}/${alias}` : undefined;
  }
};

export const handleStorefrontsShare = async (
  store: StorefrontStore,
  analytics: StorefrontAnalytics,
  link?: string,
) => {
  try {
    const url = link ?? (await makeLink(store));
    // Comes before the check for a link, so a press that yields none is logged as well.
    logStorefrontShareEvent(store, false, url, analytics);
    if (!url) return;
    const values = { merchantName: store.name, appName: settings.appName };
    const title = t('storefronts.share.title', values);
    const message = t('storefronts.share.message', values);
    const { success } = await openShareSheet({ title, subject: title, message, url });
    if (success) logStorefrontShareEvent(store, true, url, analytics);
  } catch {
    // The consumer is not told of a share that didn't come about.
  }
};
