/*
 * Opens the screen that a link's address names and logs whether that worked. The address is looked
 * up as a route, checked against the availability rules and a running sign-out, and then passed to
 * open, which picks the way in. Some names start a flow or dispatch a help centre action instead
 * of navigating. Exceptions end in a log entry and don't reach the caller.
 */
import type { EventProperties } from '../analytics/facade';
import {
  showHelpCenter,
  showHelpCenterArticle,
  showHelpCenterSection,
  showNewTicket,
  showTicket,
} from '../helpCentre/actions';
import { t } from '../i18n/I18n';
import { NavigationService } from '../navigation/NavigationService';
import type { RouteName } from '../navigation/routeParams';
import type { AppAction } from '../state/actions';
import { getStore } from '../state/storeHolder';
import { isAvailableForDeeplink } from './availability';
import { deepLinkLookup } from './deepLinkHelpers';
import { getIsConsumerLeaving } from './selectors';
import { logDeeplinkAmplitude } from './sources/linkEvents';
import { startPinSetup } from './startPinSetup';
import type { DeepLinkRoute } from './types';

type Params = DeepLinkRoute['options'];

/** A link's route is text from outside; one that no navigator has opens nothing. */
const navigate = (name: string, params?: Params) =>
  NavigationService.navigate(name as RouteName, params);

/**
 * From a content page these are pushed, so that a new screen lands on the stack and back leads to
 * the page the consumer came from. The other names go through plain navigation.
 */
const STACKED_ON_CONTENT_PAGES = [
  'builderPage',
  'categoryScreen',
  'categoryScreenModal',
  'shipmentTrackingScreen',
  'shipmentTrackingDetailScreen',
];

/**
 * The referrer is spread last and so replaces one that the link brought along.
 */
const openFromContentPage = (name: string, params: Params) => {
  const linked = { ...params, referrer: 'builderPage' };
  if (!STACKED_ON_CONTENT_PAGES.includes(name)) return navigate(name, linked);
  return NavigationService.push(name as RouteName, {
    ...linked,
    backTitle: t('sharedComponents.back'),
  });
};

/**
 * The wrapped entries drop the id they are called with. The others receive it as text, so a link
 * without an id hands them 'undefined'.
 */
const helpCentreActions: Partial<Record<string, (id: string) => AppAction>> = {
  helpCenter: () => showHelpCenter(),
  helpCenterSection: showHelpCenterSection,
  helpCenterArticle: showHelpCenterArticle,
  newTicket: () => showNewTicket(),
  viewTicket: showTicket,
};

/**
 * The order matters: PIN set-up and the help centre are settled before the current route is looked
 * at, so they act the same from a content page. The special cases in the switch apply only away
 * from that page.
 */
const open = (url: string, name: string, params: Params): unknown => {
  if (name === 'pinCodeEnable') return startPinSetup();

  const helpCentreAction = helpCentreActions[name];
  if (helpCentreAction) return getStore().dispatch(helpCentreAction(String(params.id)));

  const currentRoute = NavigationService.currentRoute()?.name;
  if (currentRoute === 'builderPage') return openFromContentPage(name, params);

  switch (name) {
    // An address with '/account' opens the profile first and the update screen over it, so that
    // going back ends on the profile. The params then go to the upper screen only.
    case 'profile':
      if (!url.includes('/account')) return navigate('profile', params);
      navigate('profile');
      return navigate('updateProfile', params);
    case 'paymentMethods':
      navigate('profile');
      return navigate('paymentMethods');
    // Link options are text, but this screen gets a number and a boolean: '17' becomes 17, and
    // anything other than 'true' counts as not active.
    case 'loyaltyOfferBottomSheet':
      navigate('loyalty');
      return navigate('loyaltyOfferBottomSheet', {
        offerId: Number(params.sharedOfferId),
        isAlreadyActive: params.isAlreadyActive === 'true',
        screenContext: 'hub',
      });
    // From the root of the categories menu the category opens as an ordinary screen; from
    // elsewhere it opens as the modal.
    case 'categoryScreenModal':
      return navigate(currentRoute === 'categoriesMenuRoot' ? 'categoryScreen' : name, params);
    default:
      return navigate(name, params);
  }
};

/**
 * Looks the route up again, since the exception may have come from the first lookup. Its own catch
 * keeps a second failure from escaping while the first is being logged.
 */
const describeFailure = (url: string) => {
  try {
    const route = deepLinkLookup(url);
    return {
      deeplink: route?.name,
      availableForDeeplink: route ? isAvailableForDeeplink(route) : 'null nextRoute',
    };
  } catch {
    return { availableForDeeplink: 'null nextRoute' };
  }
};

/** Opens the screen that the link names. Says nothing to the caller when there is none. */
export const openDeepLink = (
  url: string,
  navigationParams?: Params,
  eventTag?: string,
  eventProperties?: EventProperties,
): void => {
  const log = (success: boolean, extra: EventProperties) =>
    logDeeplinkAmplitude(success, eventTag, eventProperties, extra);
  try {
    const route = deepLinkLookup(url);
    if (!route) {
      log(false, { error: 'no nextRoute' });
    } else if (isAvailableForDeeplink(route) && !getIsConsumerLeaving(getStore().getState())) {
      log(true, { nextRoute: route.name });
      // The caller's params come last and win over options of the same name in the link.
      open(url, route.name, { ...route.options, ...navigationParams });
    } else {
      log(false, { nextRoute: route.name, error: 'deeplink not available' });
    }
  } catch {
    log(false, { error: 'deeplink exception catch', ...describeFailure(url) });
  }
};
