/*
 * Shortens an offer's link and shows the system's share sheet, logging how each went. Neither
 * function rejects when its service fails: the first falls back to the long link, the second logs
 * and reports the error.
 */
import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';
import { createBranchLink, getPublicSite } from '#/features/service/links/shareLinks';
import { captureException } from '#/platform/measuring/crashReporting';
import { openShareSheet } from '#/platform/system/share';
import type { ShareContent } from '#/platform/system/share.types';

/** Gives the link itself where no short one can be made. */
export const shortenOfferLink = (link: string, feature: string) =>
  createBranchLink(link, feature, [feature], getPublicSite()).catch((error: unknown) => {
    // The event takes the error as text, while crash reporting gets the error itself.
    amplitudeClient.logEventWithProps('CreateBranchLink failure', { error: String(error) });
    captureException(error);
    return link;
  });

const logFailure = (message: string) =>
  amplitudeClient.logEventWithProps(analyticsEventNames.OFFER_SHARE_SHEET_FAILURE, { message });

/** Tells analytics of the outcome, and the consumer nothing. */
export const openOfferShareSheet = async (content: ShareContent, shared: EventProperties) => {
  try {
    const { success, channel } = await openShareSheet(content);
    // Closing the sheet without sharing is logged as a failure but is no error, so crash reporting
    // hears nothing.
    if (!success) {
      logFailure('Dismissed');
      return;
    }
    // `shared` comes last, so a `sharedChannel` in it would replace the real one.
    amplitudeClient.logEventWithProps(analyticsEventNames.OFFER_SHARE_SHEET_SUCCESS, {
      sharedChannel: channel,
      ...shared,
    });
  } catch (error) {
    logFailure(String(error));
    captureException(error);
  }
};
