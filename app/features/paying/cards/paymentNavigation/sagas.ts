import { getAchAddBankEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getActiveRouteName } from '#/core/navigation/routeState';
import type { Action } from '#/core/state/actions';
import { put, select, takeLeading } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { handlePlaidStart } from '#/features/paying/bankAccounts/actions';
import {
  getBankAccountEligibility,
  getHasBankAccountError,
} from '#/features/paying/bankAccounts/selectors';
import { hasCards } from '../selectors';
import {
  NAVIGATE_TO_BANK_ACCOUNT,
  NAVIGATE_TO_PAYMENT_DETAILS,
  NAVIGATE_TO_PAYMENT_METHOD,
} from './actions';
import {
  defaultAddCardRoute,
  getAddCardRouteFromRouteName,
  getBackRouteName,
} from './addCardRoutes';

function* doNavigateToPaymentMethod(): Saga {
  const mayAddBank = (yield* select(hasCards)) && (yield* select(getAchAddBankEnabled));
  const activeRoute = getActiveRouteName(NavigationService.state());
  const addCardRoute = getAddCardRouteFromRouteName(activeRoute);
  if (addCardRoute === defaultAddCardRoute && mayAddBank) {
    NavigationService.navigate('selectPaymentMethodBottomSheet');
  } else {
    NavigationService.navigate(addCardRoute, { backRouteName: getBackRouteName(activeRoute) });
  }
}

function* doNavigateToBankAccount(): Saga {
  if (yield* select(getBankAccountEligibility)) {
    yield* put(handlePlaidStart());
    return;
  }
  const hasError = yield* select(getHasBankAccountError);
  NavigationService.navigate(hasError ? 'bankAccountErrorAddBank' : 'bankAccountErrorEligibility');
}

const doNavigateToPaymentDetails = ({ bankAccount }: Action<typeof NAVIGATE_TO_PAYMENT_DETAILS>) =>
  NavigationService.navigate('paymentDetails', { bankAccount });

export function* lumoraCardRoot(): Saga {
  yield* takeLeading(NAVIGATE_TO_PAYMENT_METHOD, doNavigateToPaymentMethod);
  yield* takeLeading(NAVIGATE_TO_BANK_ACCOUNT, doNavigateToBankAccount);
  yield* takeLeading(NAVIGATE_TO_PAYMENT_DETAILS, doNavigateToPaymentDetails);
}
