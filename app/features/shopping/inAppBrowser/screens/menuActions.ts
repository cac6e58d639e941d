import type { RefObject } from 'react';

import { amplitudeClient, analyticsTracker, type EventProperties } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { getStore } from '#/core/state/storeHolder';
import { getConsumerId } from '#/features/account/consumer/selectors';
import { openLinkingURL } from '#/features/service/links/openUrl';
import type { WebViewHandle } from '#/platform/pages/webView.types';
import { refreshAction, shareAction } from '../chrome/browserActions';
import type { BrowserEventProps } from '../events/browserEventProps';
import type { BrowserAction, InAppBrowserParams } from '../types';

/** Opening outside and sharing take the address that the visit began with. */
export const menuActions = (
  { url, storeId, logAmplitudeEvents }: InAppBrowserParams,
  view: RefObject<WebViewHandle | null>,
  getEventProps: () => BrowserEventProps,
): BrowserAction[] => {
  const log = (name: string, properties: EventProperties) => {
    if (!logAmplitudeEvents || !storeId) return;
    amplitudeClient.logEventWithProps(name, { ...getEventProps(), ...properties });
  };
  return [
    refreshAction(view),
    {
      actionLabel: t('sharedComponents.inAppBrowserBottomSheet.openInBrowser'),
      actionHandler: () => {
        log('ShopDirectory - Store - Click - Opened External Browser', { url });
        openLinkingURL({ url, forceExternalBrowser: true });
      },
    },
    shareAction(url, {
      onComplete: () =>
        log('Consumer - Store Share - Click', { id: getConsumerId(getStore().getState()) }),
      onFailure: error =>
        analyticsTracker.fbTrackEvent('metric_store_share', { metric: `failure_${String(error)}` }),
    }),
  ];
};
