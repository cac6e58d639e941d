import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { settings } from '#/core/config/settings';
import { isEmptyString } from '#/core/helpers/strings';
import { getHostname, getSearchParams } from '#/core/helpers/url';
import { getCurrentLocale } from '#/core/requests/context';
import type { InAppBrowserType } from '../constants';
import type { BrowserEventProps } from './browserEventProps';

/** Failures of the network, which say nothing about the merchant's site. */
const BROWSER_ERROR_PATTERNS_TO_IGNORE = [
  'ERR_CACHE_MISS',
  'ERR_CONNECTION_CLOSED',
  'ERR_CONNECTION_RESET',
  'ERR_CONTENT_DECODING_FAILED',
  'ERR_CONTENT_LENGTH_MISMATCH',
  'ERR_EMPTY_RESPONSE',
  'ERR_HTTP2_PING_FAILED',
  'ERR_HTTP2_PROTOCOL_ERROR',
  'ERR_INTERNET_DISCONNECTED',
  'ERR_NAME_NOT_RESOLVED',
  'Network request failed',
  'ERR_ADDRESS_UNREACHABLE',
  'The Internet connection appears to be offline.',
  'The network connection was lost.',
  'ERR_CONNECTION_ABORTED',
  'ERR_CONNECTION_REFUSED',
];

const shouldReportWebviewError = (description: string) =>
  !BROWSER_ERROR_PATTERNS_TO_IGNORE.includes(description);

const getIdFromLumoraStoreUrl = (url: string) => /stores\/([^/]*)/.exec(url)?.[1] ?? '';

interface LoadFailure {
  /** What the browser was opened with. */
  url: string;
  /** What failed to load. */
  redirectedUrl: string;
}

interface WebError extends LoadFailure {
  errorMessage: string;
  errorTitle?: string;
  inAppBrowserType: InAppBrowserType;
  merchantId?: string;
  merchantName?: string;
  storeId?: string;
  productId?: string;
  productName?: string;
}

/** A link of the shop directory names its merchant itself. */
const merchantFromLink = ({ url, merchantId, merchantName, storeId }: WebError) => {
  const isDirectoryLink = getHostname(url) === getHostname(settings.storeHost);
  if (!isDirectoryLink || ![merchantId, merchantName, storeId].some(isEmptyString)) return {};
  const query = getSearchParams(url);
  return {
    merchantId: query?.merchant_id,
    merchantName: query?.name,
    storeId: getIdFromLumoraStoreUrl(url),
  };
};

export const logWebError = (details: WebError) => {
  if (!shouldReportWebviewError(details.errorMessage)) return;
  amplitudeClient.logEventWithProps('Browser Error', {
    ...details,
    locale: getCurrentLocale(),
    ...merchantFromLink(details),
  });
};

interface HttpError extends LoadFailure {
  statusCode: string;
  error: string;
  isInitialLoad: boolean;
  logAmplitudeParams: () => BrowserEventProps;
}

export const logHttpError = (details: HttpError) =>
  amplitudeClient.logEventWithProps(analyticsEventNames.BROWSER_NAVIGATE_NAVIGATION_FAILED, {
    url: details.url,
    redirected_url: details.redirectedUrl,
    status_code: details.statusCode,
    error: details.error,
    is_initial_load: details.isInitialLoad,
    ...details.logAmplitudeParams(),
  });
