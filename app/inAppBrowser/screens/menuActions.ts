/*
 * Builds the browser's menu: refresh, open outside, share. Refreshing works on the live view
 * through its ref, while the other two use the address from the params. The list is plain data
 * with handlers, so state is read when an item is used and not when the menu is built.
 */
import type { RefObject } from 'react';

import type { WebViewHandle } from '../../../platform/pages/webView.types';
import { amplitudeClient, analyticsTracker, type EventProperties } from '../../analytics/facade';
import { getConsumerId } from '../../consumer/selectors';
import { t } from '../../i18n/I18n';
import { openLinkingURL } from '../../links/openUrl';
import { getStore } from '../../state/storeHolder';
import { refreshAction, shareAction } from '../chrome/browserActions';
import type { BrowserEventProps } from '../events/browserEventProps';
import type { BrowserAction, InAppBrowserParams } from '../types';

/** Opening outside and sharing take the address that the visit began with. */
export const menuActions = (
  { url, storeId, logAmplitudeEvents }: InAppBrowserParams,
  view: RefObject<WebViewHandle | null>,
  getEventProps: () => BrowserEventProps,
): BrowserAction[] => {
  // Stays silent unless logging was asked for and there is a store. Properties given here win over
  // those of getEventProps.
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
      // The consumer's id is read from the store once the share completes.
      onComplete: () =>
        log('Consumer - Store Share - Click', { id: getConsumerId(getStore().getState()) }),
      // Goes out whatever logAmplitudeEvents says, as it bypasses log.
      onFailure: error =>
        analyticsTracker.fbTrackEvent('metric_store_share', { metric: `failure_${String(error)}` }),
    }),
  ];
};
