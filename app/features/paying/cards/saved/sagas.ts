import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, isOnShow, returnTo, watchLeaving } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { type Action, action } from '#/core/state/actions';
import { ask, put, select } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { RootState, Saga } from '#/core/state/types';
import { fetchConsumer } from '#/features/account/consumer/actions';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import * as actions from '../actions';
import { failedToast, preferredToast, removedToast } from '../methodToasts';
import { isPreferredKind, loadPreferredKind } from '../preferredKind';
import { getCards, getErrorKey } from '../selectors';

export function* doListCards(): Saga {
  yield* request({
    successType: actions.LIST_CARDS_SUCCESS,
    failureType: actions.LIST_CARDS_FAILURE,
    reads: 'cards',
    apiFunction: apiEndpoints.doListCardsRequest,
  });
}

export function* doGetPreferredCard(): Saga {
  yield* request({
    successType: actions.GET_PREFERRED_CARD_SUCCESS,
    failureType: actions.GET_PREFERRED_CARD_FAILURE,
    reads: 'cards',
    apiFunction: apiEndpoints.doGetPreferredCard,
  });
}

export function* doFetchCardsConfiguration(): Saga {
  yield* request({
    successType: actions.FETCH_CARDS_CONFIGURATION_SUCCESS,
    failureType: actions.FETCH_CARDS_CONFIGURATION_FAILURE,
    apiFunction: apiEndpoints.doFetchCardConfiguration,
  });
}

const REMOVE_SHEET = 'removePaymentMethodBottomSheet';

const returnToList = () =>
  returnTo('paymentMethods', 'paymentDetails', REMOVE_SHEET, 'preferredPaymentMethodBottomSheet');

function* tellOfFailedRemoval(): Saga {
  const isLinkedToOrders = (yield* select(getErrorKey)) === 'precondition_failed';
  if (isLinkedToOrders && isOnShow(REMOVE_SHEET)) {
    NavigationService.replace('removePaymentMethodFailureBottomSheet', {});
    return;
  }
  closeScreens(REMOVE_SHEET);
  yield* put(failedToast());
}

const listAgain = () => ask(actions.listCards(), actions.LIST_CARDS_SUCCESS);

const findCard = (state: RootState, cardToken: string) =>
  getCards(state).find(({ token }) => token === cardToken);

/** The list comes last: a tap meanwhile marks its card as preferred before the back-end has agreed. */
function* loadPreferred(): Saga {
  yield* loadPreferredKind();
  yield* listAgain();
}

const findPreferred = (state: RootState, cardToken: string) => {
  const card = findCard(state, cardToken);
  return card?.preferred && isPreferredKind('CREDIT_CARD')(state) && card;
};

export function* doDeleteCard({
  context,
  cardToken,
  cardInfo,
}: Action<typeof actions.DELETE_CARD_REQUEST>): Saga {
  const known = yield* select(findCard, cardToken);
  const { type } = yield* request({
    successType: actions.DELETE_CARD_SUCCESS,
    failureType: actions.DELETE_CARD_FAILURE,
    changes: ['cards', 'preApprovals'],
    readBack: { load: listAgain, find: state => !findCard(state, cardToken) },
    apiFunction: apiEndpoints.doDeleteCard,
    apiArgumentsArray: [cardToken],
  });
  if (type === actions.DELETE_CARD_FAILURE) {
    if (context === 'profile') yield* tellOfFailedRemoval();
    return;
  }
  if (known?.preferred !== false) yield* put(action(actions.PREFERRED_METHOD_REMOVED));
  if (context === 'profile') {
    returnToList();
    yield* put(removedToast(cardInfo));
  }
  yield* put(actions.listCards());
}

export function* doUpdatePreferredCard({
  context,
  cardToken,
  cardInfo,
  shouldGoBack,
  shouldShowAchToast,
}: Action<typeof actions.UPDATE_PREFERRED_CARD_REQUEST>): Saga {
  const hasLeft = watchLeaving();
  const { type } = yield* inTurn(
    'payments',
    request({
      successType: actions.UPDATE_PREFERRED_CARD_SUCCESS,
      failureType: actions.UPDATE_PREFERRED_CARD_FAILURE,
      changes: ['account', 'cards', 'preApprovals'],
      readBack: { load: loadPreferred, find: state => findPreferred(state, cardToken) },
      apiFunction: apiEndpoints.doUpdatePreferredCard,
      apiArgumentsArray: [cardToken],
    }),
  );
  if (type === actions.UPDATE_PREFERRED_CARD_FAILURE) {
    if (context !== 'profile') return;
    yield* put(failedToast());
    // The request has marked the card as preferred, and its details would go on saying so.
    yield* put(actions.listCards());
    return;
  }
  if (shouldGoBack && !hasLeft()) NavigationService.goBack();
  if (shouldShowAchToast) {
    const activeLMCardName = yield* select(getActiveLumoraCardName);
    const content = t('POS.card.inStore.unsupportedBankAccount.text', { activeLMCardName });
    yield* put(showToast({ type: 'DEFAULT', content }));
  }
  yield* put(fetchConsumer());
  if (context === 'profile') {
    returnToList();
    yield* put(preferredToast(cardInfo));
  }
}
