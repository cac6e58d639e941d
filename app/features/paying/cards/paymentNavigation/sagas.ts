import { getAchAddBankEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { watchLeaving } from '#/core/navigation/presence';
import { getActiveRouteName } from '#/core/navigation/routeState';
import type { Action } from '#/core/state/actions';
import { put, select, takeLeading, until } from '#/core/state/effects';
import { IsLoading } from '#/core/state/loading/selectors';
import type { RootState, Saga } from '#/core/state/types';
import {
  GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST,
  handlePlaidStart,
} from '#/features/paying/bankAccounts/actions';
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

/** A failure takes the eligibility away, and the next look at the list asks for it anew. */
const isEligibilityAwaited = (state: RootState) =>
  getBankAccountEligibility(state) === undefined &&
  IsLoading(state, GET_BANK_ACCOUNT_ELIGIBILITY_REQUEST);

function* doNavigateToBankAccount(): Saga {
  const hasLeft = watchLeaving();
  yield* until(state => !isEligibilityAwaited(state));
  if (hasLeft()) return;
  if (yield* select(getBankAccountEligibility)) {
    yield* put(handlePlaidStart());
    return;
  }
  const hasError = yield* select(getHasBankAccountError);
  NavigationService.navigate(hasError ? 'bankAccountErrorAddBank' : 'bankAccountErrorEligibility');
}

const doNavigateToPaymentDetails = ({ bankAccount }: Action<typeof NAVIGATE_TO_PAYMENT_DETAILS>) =>
  NavigationService.navigate('paymentDetails', { bankAccount });

/** The service card itself has a root of the same name: `inStore/lumoraCard/sagas.ts`. */
export function* lumoraCardRoot(): Saga {
  yield* takeLeading(NAVIGATE_TO_PAYMENT_METHOD, doNavigateToPaymentMethod);
  yield* takeLeading(NAVIGATE_TO_BANK_ACCOUNT, doNavigateToBankAccount);
  yield* takeLeading(NAVIGATE_TO_PAYMENT_DETAILS, doNavigateToPaymentDetails);
}
