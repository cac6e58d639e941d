/*
 * Tests the current route and state against a fixed order of cases, and the first one that returns
 * decides the press. True means the press is dealt with. When no case takes it, the stack goes
 * back one screen if it can.
 */
import { leaveApp } from '../../platform/system/backHandler';
import { postAuthNext } from '../launch/actions';
import { loadLumoraCardTabDone } from '../lumoraCard/actions';
import { exitApp } from '../navigation/exitApp';
import { NavigationService } from '../navigation/NavigationService';
import { getCurrentRouteName } from '../navigation/routeState';
import { clearSearchResults } from '../search/actions';
import { searchQueryEmpty } from '../search/searchHelpers';
import { getSearchQuery } from '../search/selectors';
import { getStore } from '../state/storeHolder';
import { storeTabSelected } from '../stores/actions';
import { getSelectedStoreTab } from '../stores/selectors';

/**
 * On these routes the press is swallowed and nothing happens.
 */
const BLOCKED = [
  // It takes the button itself, but not before its script has loaded.
  'registrationContainer',
  'registerAddCard',
  'registerAddCardV2',
  'quickLoginOptionsPrompt',
  'preApprovedSpendPrompt',
  'creditLoading',
];

const POST_LOGIN_PROMPTS = [
  'pinCodePrompt',
  'biometricsRegistrationPrompt',
  'lumoraCardRemoveCardModal',
];

const SEARCHES = [
  'searchContainer',
  'lumoraCardSearchModal',
  'inStoreSearchContainer',
  'lumoraCardSearchStack',
];

/** A press of Android's back button. False leaves it to the system, which closes the app. */
export const handleBack = (): boolean => {
  const store = getStore();
  const state = store.getState();
  const navigationState = NavigationService.state();
  // With no current route, the empty name matches none of the lists, and the press moves on to the
  // tab and exit checks.
  const route = getCurrentRouteName(navigationState) ?? '';

  if (BLOCKED.includes(route)) return true;
  if (route === 'tutorialModal') {
    NavigationService.navigate('launch');
    return true;
  }
  if (route === 'lumoraCardIncompatible') {
    NavigationService.navigate('stores');
    return true;
  }
  // There is no return here: the press goes on through the cases below, so the screen can still
  // close.
  if (route === 'lumoraCardAddToWallet') store.dispatch(loadLumoraCardTabDone());
  if (POST_LOGIN_PROMPTS.includes(route)) {
    store.dispatch(postAuthNext());
    return true;
  }
  // With an empty query there is nothing to clear, and the press is handled like any other.
  if (SEARCHES.includes(route) && !searchQueryEmpty(getSearchQuery(state))) {
    store.dispatch(clearSearchResults());
    NavigationService.goBack();
    return true;
  }
  // This comes before the exit check, so a press while 'inStore' is selected never leaves the app.
  if (getSelectedStoreTab(state) === 'inStore') {
    store.dispatch(storeTabSelected('featuredStores'));
    return true;
  }
  if (exitApp(navigationState)) {
    if (!NavigationService.canGoBack()) return false;
    // The navigation container is asked next, and would return to the loading screen.
    leaveApp();
    return true;
  }
  if (NavigationService.canGoBack()) NavigationService.goBack();
  return true;
};
