import { CommonActions } from '@react-navigation/native';

import { NavigationService } from '#/core/navigation/NavigationService';
import type { GhostCardResult } from './types';

const BROWSER = 'ghostCardBrowser';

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

/** Closes every screen above the browser and merges the params into its own. Its page stays as it is. */
export const refreshBrowserSilently = (params: GhostCardResult = {}, keepMessage = false) => {
  // A new one would open without its merchant.
  if (!findBrowser()) return;
  NavigationService.dispatch(
    CommonActions.navigate(BROWSER, withMessage(params, keepMessage), { merge: true, pop: true }),
  );
};

/** For an answer whose screen has been left: the browser learns what became of its card, and nothing closes. */
export const updateBrowserCard = (token: string, params: GhostCardResult, keepMessage = false) => {
  if (!browserHoldsCard(token)) return;
  NavigationService.dispatch({
    ...CommonActions.setParams(withMessage(params, keepMessage)),
    source: findBrowser()?.key,
  });
};
