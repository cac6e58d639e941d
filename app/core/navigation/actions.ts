import {
  CommonActions,
  type NavigationState,
  type PartialState,
  type StackActionType,
} from '@react-navigation/native';

import { action, type NoFields } from '#/core/state/actions';
import { createRoutine, type RoutineFields } from '#/core/state/createRoutine';
import type { ParamsArgument, RouteName } from './routeParams';

/** For `NavigationService.dispatch`. The store takes none of these. */
export type NavigationAction = CommonActions.Action | StackActionType;

// What the rest of the app hears of navigation

/** The bottom bar shows other tabs than before. */
export const setTabsToDisplayRoutine = createRoutine('navigation/SET_TABS_TO_DISPLAY', {
  trigger: (payload: { tabs: string[] }) => ({ ...payload }),
});

/** The screen on show changed. */
export const navigateToRouteRoutine = createRoutine('navigation/ROUTE_NAVIGATE', {
  trigger: (payload: { route: string; params?: object }) => ({ ...payload }),
});

/** The tab on show was pressed again. */
export const RESET_TAB = 'RESET_TAB';
/** Another tab was pressed. */
export const SWITCH_TAB = 'SWITCH_TAB';

/** The consumer moved on, or back, where no change of screen tells of it. Nobody sends the first one. */
export const NAVIGATE = 'NAVIGATE';
export const GO_BACK = 'GO_BACK';

export type TabPressName =
  | 'shopDirectory'
  | 'ordersManagement'
  | 'walletTab'
  | 'loyalty'
  | 'myLumoraTab';

declare module '#/core/state/actions' {
  interface ActionFields
    extends
      RoutineFields<typeof setTabsToDisplayRoutine>,
      RoutineFields<typeof navigateToRouteRoutine> {
    [RESET_TAB]: { tabName: TabPressName };
    [SWITCH_TAB]: { tabName: TabPressName };
    [NAVIGATE]: NoFields;
    /** `key` names the route, where a flow waits for that one alone. */
    [GO_BACK]: { key?: string };
  }
}

export const resetTab = (tabName: TabPressName) => action(RESET_TAB, { tabName });
export const switchTab = (tabName: TabPressName) => action(SWITCH_TAB, { tabName });

// Opening a route

/** For a name that is only known while the app runs. Returns to the route when it is open already. */
export const navigateUnchecked = (name: string, params?: object): NavigationAction =>
  CommonActions.navigate(name, params, { pop: true });

/** Leads to the card tab, which then holds this screen alone. The other tabs stay as they are. */
export const showInCardTab = (name: RouteName): NavigationAction =>
  navigateUnchecked('tabRoot', {
    screen: 'walletTab',
    params: { state: { index: 0, routes: [{ name }] } },
  });

export const navigate = <Name extends RouteName>(
  name: Name,
  ...[params]: ParamsArgument<Name>
): NavigationAction => navigateUnchecked(name, params);

export const showModal = <Name extends RouteName>(
  name: Name,
  ...[params]: ParamsArgument<Name>
): NavigationAction => navigateUnchecked(name, { ...params, mode: 'modal' });

export const navigateToCardAddressSearch = () => navigate('addCardAddressSearch');
export const navigateToCardAddressManual = () => navigate('addCardAddressManual');
export const navigateToLumoraCardPaymentList = () => navigate('lumoraCardPaymentList');
export const navigateToInStoreLocationsModal = () => navigate('storeLocationsModal');
export const showStoreLocationsModal = () => showModal('storeLocationsModal');
export const showIdCheckTerms = (onContinue: () => void) =>
  showModal('idCheckTermsModal', { onContinue });
export const showIdCheckModal = () => navigate('idCheckModal');
export const showIdCheckAu = (softComplete = false, toHard = false) =>
  navigate('auIdCheck', { softComplete, toHard });
export const showVerifyAddress = () => navigate('idCheckVerifyAddress');
export const showBiometricCheck = () => navigate('idCheckBiometric');
export const showBiometricCheckV2 = () => navigate('idCheckBiometricV2');
export const showLicenceHelp = (stateCode: string) => showModal('licenceHelpModal', { stateCode });
export const showMedicareHelp = () => showModal('medicareHelpModal');
export const showCountrySearch = () => navigate('countrySearch');
export const showAvailableToSpendModal = () => showModal('availableToSpendModal');
export const showOnboardingModel = () => showModal('onboarding');
export const showPurchaseReturnModal = () => showModal('lumoraCardReturnOrderModal');
export const showProfileTutorialModal = ({
  showFirstPage,
  forcedShow,
}: { showFirstPage?: boolean; forcedShow?: boolean } = {}) =>
  showModal('profileTutorialModal', { showFirstPage, forcedShow, isFullScreen: true });
export const showDeviceContactlessIncompatible = () => navigate('lumoraCardIncompatible');

// Starting a navigator afresh

type ResetRoute = PartialState<NavigationState>['routes'][number];

const stateOf = (...routes: ResetRoute[]): PartialState<NavigationState> => ({
  index: routes.length - 1,
  routes,
});

const route = (name: RouteName, ...nested: ResetRoute[]): ResetRoute =>
  nested.length ? { name, state: stateOf(...nested) } : { name };

const routeWith = (name: RouteName, params?: object): ResetRoute => ({ name, params });

/** Taken by the innermost navigator on show that owns all these routes; the last one is on show. */
const resetTo = (...routes: ResetRoute[]): NavigationAction =>
  CommonActions.reset(stateOf(...routes));

export const resetToAppLoad = () => resetTo(route('appLoad'));
export const resetToLaunch = () => resetTo(route('launch'));
export const resetToPasswordDecline = () =>
  resetTo(routeWith('loginDecline', { isResetPassword: true }));
export const resetToLaunchRoute = (name: RouteName, params?: object) =>
  resetTo(route('launch', route('launchRoot'), routeWith(name, params)));
export const resetToRegisterRoute = (name: RouteName, params?: object) =>
  resetTo(route('launch', route('launchRoot'), route('register'), routeWith(name, params)));
export const resetToPinLogin = (params?: object) =>
  resetTo(route('launch', route('launchRoot')), routeWith('pinCodeLogin', params));
export const resetToTabRoot = () => resetTo(route('tabRoot'));
export const navigateToShop = () => resetTo(route('tabRoot', route('stores')));
export const navigateToLumoraCard = () => resetTo(route('tabRoot', route('walletTab')));
export const navigateToOrders = () =>
  resetTo(route('tabRoot', route('ordersManagement')), route('ordersManagement'));
export const resetToFavorites = () =>
  resetTo(route('tabRoot', route('stores', route('storesNavigator'), route('favorites'))));
export const resetToCashbackSettings = () =>
  resetTo(
    route('tabRoot', route('myLumoraTab')),
    route('profile', route('inStoreSettingsScreen')),
    route('inStoreSettingsScreen'),
  );
export const navigateToMain = () => resetTo(route('Main'));
export const navigateToGuestShop = () =>
  resetTo(route('Guest', route('launch', route('tabRoot', route('stores')))));
