import { CommonActions } from '@react-navigation/native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens } from '#/core/navigation/presence';
import type { RouteName } from '#/core/navigation/routeParams';
import type { GhostCardResult } from './types';

const BROWSER = 'ghostCardBrowser';

/** They lead to a card, or change it. */
const CARD_SCREENS = [
  'ghostCardPurchaseAmountScreen',
  'portalRedirectWebView',
  'ghostCardConfirmCheckout',
  'ghostCardInsufficientAmount',
  'ghostCardCancelScreen',
] as const satisfies RouteName[];

const findBrowser = () => NavigationService.openRoutes().findLast(({ name }) => name === BROWSER);

const withMessage = (params: GhostCardResult, keepMessage: boolean): GhostCardResult => ({
  ...params,
  customSuccessMessageI18nId: keepMessage ? params.customSuccessMessageI18nId : undefined,
  customSuccessMessageParams: keepMessage ? params.customSuccessMessageParams : undefined,
});

/** Whether a browser is open with the card of this checkout, and not with a newer one. */
export const browserHoldsCard = (token: string) => {
  const params: GhostCardResult | undefined = findBrowser()?.params;
  return params?.tokens?.token === token;
};

const mergeParams = (params: GhostCardResult, keepMessage: boolean) =>
  NavigationService.dispatch({
    ...CommonActions.setParams(withMessage(params, keepMessage)),
    source: findBrowser()?.key,
  });

/** Closes the card's screens above the browser and merges the params into its own. Its page stays as it is. */
export const refreshBrowserSilently = (params: GhostCardResult = {}, keepMessage = false) => {
  // A new one would open without its merchant.
  if (!findBrowser()) return;
  mergeParams(params, keepMessage);
  closeScreens(...CARD_SCREENS);
};

/** For an answer whose screen has been left: the browser learns what became of its card, and nothing closes. */
export const updateBrowserCard = (token: string, params: GhostCardResult, keepMessage = false) => {
  if (browserHoldsCard(token)) mergeParams(params, keepMessage);
};
