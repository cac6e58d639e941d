import type { EventProperties } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { inviteGuest } from '#/core/navigation/inviteGuest';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteName } from '#/core/navigation/routeParams';
import type { AppAction } from '#/core/state/actions';
import { getStore } from '#/core/state/storeHolder';
import { getHasLoyaltyFailed } from '#/features/rewards/loyalty/selectors';
import { getIsGuest } from '#/features/service/device/selectors';
import {
  showHelpCenter,
  showHelpCenterArticle,
  showHelpCenterSection,
  showNewTicket,
  showTicket,
} from '#/features/service/helpCentre/actions';
import { leaveLiveCard } from '#/features/shopping/singleUseCard/leaveLiveCard';
import { getRule, isAvailableForDeeplink } from './deepLinkRules';
import { logDeeplinkAmplitude } from './linkEvents';
import { deepLinkLookup } from './readDeepLink';
import { getIsConsumerLeaving } from './selectors';
import { startPinSetup } from './startPinSetup';
import type { DeepLinkRoute } from './types';

type Params = DeepLinkRoute['options'];

/** A link's route is text from outside; one that no navigator has opens nothing. */
const navigate = (name: string, params?: Params) =>
  NavigationService.navigate(name as RouteName, params);

const openFromContentPage = (name: string, params: Params) => {
  const linked = { ...params, referrer: 'builderPage' };
  if (!getRule(name).isStacked) return navigate(name, linked);
  return NavigationService.push(name as RouteName, {
    ...linked,
    backTitle: t('sharedComponents.back'),
  });
};

const helpCentreActions: Partial<Record<string, (id: string) => AppAction>> = {
  helpCenter: () => showHelpCenter(),
  helpCenterSection: showHelpCenterSection,
  helpCenterArticle: showHelpCenterArticle,
  newTicket: () => showNewTicket(),
  viewTicket: showTicket,
};

/** The help desk's screens need to know for whom. */
export const opensHelpDesk = (url: string) =>
  (deepLinkLookup(url)?.name ?? '') in helpCentreActions;

const openSharedOffer = ({ sharedOfferId, isAlreadyActive }: Params) => {
  // The sheet would close at once: this page offers another try.
  if (getHasLoyaltyFailed(getStore().getState())) return navigate('loyaltyAvailableOffers');
  navigate('loyalty');
  return navigate('loyaltyOfferBottomSheet', {
    offerId: Number(sharedOfferId),
    isAlreadyActive: isAlreadyActive === 'true',
    screenContext: 'hub',
  });
};

const open = (url: string, linkedName: string, params: Params): unknown => {
  const helpCentreAction = helpCentreActions[linkedName];
  if (helpCentreAction) return getStore().dispatch(helpCentreAction(String(params.id)));

  // A guest has categories in the shop tab alone.
  const isGuestsCategory =
    linkedName === 'categoryScreenModal' && getIsGuest(getStore().getState());
  const name = isGuestsCategory ? 'categoryScreen' : linkedName;
  if (name === 'pinCodeEnable') return startPinSetup();
  if (name === 'loyaltyOfferBottomSheet') return openSharedOffer(params);

  const currentRoute = NavigationService.currentRoute()?.name;
  if (currentRoute === 'builderPage') return openFromContentPage(name, params);

  switch (name) {
    case 'profile':
      if (!url.includes('/account')) return navigate('profile', params);
      navigate('profile');
      return navigate('updateProfile', params);
    case 'paymentMethods':
      navigate('profile');
      return navigate('paymentMethods');
    case 'categoryScreenModal':
      return navigate(currentRoute === 'categoriesMenuRoot' ? 'categoryScreen' : name, params);
    default:
      return navigate(name, params);
  }
};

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
      return;
    }
    const { name, options } = route;
    const state = getStore().getState();
    const isLeaving = getIsConsumerLeaving(state);
    const needsAccount = !isLeaving && getIsGuest(state) && !getRule(name).isForGuests;
    if (needsAccount) inviteGuest();
    if (needsAccount || isLeaving || !isAvailableForDeeplink(route)) {
      log(false, { nextRoute: name, error: 'deeplink not available' });
      return;
    }
    log(true, { nextRoute: name });
    leaveLiveCard(name === 'loyaltyOfferBottomSheet' ? 'loyalty' : name, () =>
      open(url, name, { ...options, ...navigationParams }),
    );
  } catch {
    log(false, { error: 'deeplink exception catch', ...describeFailure(url) });
  }
};
