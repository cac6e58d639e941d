import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { closeScreens, isOnShow, returnTo, watchLeaving } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { showToast } from '#/core/sharedComponents/toast/actions';
import type { Action } from '#/core/state/actions';
import { ask, put, select } from '#/core/state/effects';
import { inTurn } from '#/core/state/inTurn';
import type { Saga } from '#/core/state/types';
import { fetchConsumer } from '#/features/account/consumer/actions';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import * as actions from '../actions';
import { findPreferredKind } from '../findPreferredKind';
import { failedToast, preferredToast, removedToast } from '../methodToasts';
import { getErrorKey } from '../selectors';
import type { CardRecord } from '../types';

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

const isCard = (cardToken: string) => (card: CardRecord) => card.token === cardToken;

/** Where the answer to a change was lost. */
function* listAgain(): Saga<CardRecord[] | undefined> {
  const outcome = yield* ask(actions.listCards(), [
    actions.LIST_CARDS_SUCCESS,
    actions.LIST_CARDS_FAILURE,
  ]);
  return outcome.type === actions.LIST_CARDS_SUCCESS ? outcome.data : undefined;
}

function* findRemoved(cardToken: string): Saga<object | undefined> {
  const cards = yield* listAgain();
  return cards && !cards.some(isCard(cardToken)) ? {} : undefined;
}

function* findPreferred(cardToken: string): Saga<CardRecord | undefined> {
  const card = (yield* listAgain())?.find(isCard(cardToken));
  return card?.preferred && (yield* findPreferredKind('CREDIT_CARD')) ? card : undefined;
}

export function* doDeleteCard({
  context,
  cardToken,
  cardInfo,
}: Action<typeof actions.DELETE_CARD_REQUEST>): Saga {
  const { type } = yield* request({
    successType: actions.DELETE_CARD_SUCCESS,
    failureType: actions.DELETE_CARD_FAILURE,
    changes: ['cards', 'preApprovals'],
    readBack: () => findRemoved(cardToken),
    apiFunction: apiEndpoints.doDeleteCard,
    apiArgumentsArray: [cardToken],
  });
  if (type === actions.DELETE_CARD_FAILURE) {
    if (context === 'profile') yield* tellOfFailedRemoval();
    return;
  }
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
    request({
      successType: actions.UPDATE_PREFERRED_CARD_SUCCESS,
      failureType: actions.UPDATE_PREFERRED_CARD_FAILURE,
      changes: ['account', 'cards', 'preApprovals'],
      readBack: () => findPreferred(cardToken),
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
