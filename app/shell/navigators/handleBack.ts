import { exitApp } from '#/core/navigation/exitApp';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getActiveRouteName } from '#/core/navigation/routeState';
import { getStore } from '#/core/state/storeHolder';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { loadLumoraCardTabDone } from '#/features/inStore/lumoraCard/actions';
import { clearSearchResults } from '#/features/shopping/search/actions';
import { searchQueryEmpty } from '#/features/shopping/search/searchHelpers';
import { getSearchQuery } from '#/features/shopping/search/selectors';
import { leaveApp } from '#/platform/system/backHandler';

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

/** Under them lies the card tab, which would else lead on to the next step. */
const CARD_SET_UP = ['lumoraCardTutorial', 'lumoraCardAddToWallet'];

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
  const route = getActiveRouteName(navigationState) ?? '';

  if (BLOCKED.includes(route)) return true;
  if (route === 'tutorialModal') {
    NavigationService.navigate('launch');
    return true;
  }
  if (route === 'lumoraCardIncompatible') {
    NavigationService.navigate('stores');
    return true;
  }
  if (CARD_SET_UP.includes(route)) store.dispatch(loadLumoraCardTabDone());
  if (POST_LOGIN_PROMPTS.includes(route)) {
    store.dispatch(postAuthNext());
    return true;
  }
  if (SEARCHES.includes(route) && !searchQueryEmpty(getSearchQuery(state))) {
    store.dispatch(clearSearchResults());
    NavigationService.goBack();
    return true;
  }
  // Under the PIN lies the first screen, from which nothing leads back to it.
  if (route === 'pinCodeLogin' || exitApp(navigationState)) {
    if (!NavigationService.canGoBack()) return false;
    // The navigation container is asked next, and would return to the loading screen.
    leaveApp();
    return true;
  }
  if (NavigationService.canGoBack()) NavigationService.goBack();
  return true;
};
