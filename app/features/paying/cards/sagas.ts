import { fork, takeLatest, takeLeadingOf } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { untilSignOut } from '#/features/comingIn/auth/untilSignOut';
import * as actions from './actions';
import { doCardValidation } from './addition/doCardValidation';
import { doPaymentsAddCard } from './addition/doPaymentsAddCard';
import { doTokenizeCard } from './addition/doTokenizeCard';
import {
  doDeleteCard,
  doFetchCardsConfiguration,
  doGetPreferredCard,
  doListCards,
  doUpdatePreferredCard,
} from './saved/sagas';
import { doCardScanRequest } from './scan/sagas';
import { watchThreeDS } from './threeDS/sagas';
import { unlessChallenged } from './threeDS/unlessChallenged';

export function* cardsRoot(): Saga {
  yield* takeLatest(actions.LIST_CARDS_REQUEST, doListCards);
  yield* takeLatest(actions.GET_PREFERRED_CARD_REQUEST, doGetPreferredCard);
  yield* takeLatest(actions.FETCH_CARDS_CONFIGURATION_REQUEST, doFetchCardsConfiguration);
  yield* takeLeadingOf(actions.DELETE_CARD_REQUEST, ({ cardToken }) => cardToken, doDeleteCard);
  yield* takeLeadingOf(
    actions.UPDATE_PREFERRED_CARD_REQUEST,
    ({ cardToken }) => cardToken,
    untilSignOut(doUpdatePreferredCard),
  );
  yield* takeLatest(actions.CARD_SCAN_REQUEST, doCardScanRequest);
  yield* takeLatest(actions.CARD_CLIENT_SIDE_VALIDATION_REQUEST, doCardValidation);
  yield* takeLatest(actions.TOKENIZE_CARD_REQUEST, doTokenizeCard);
  yield* takeLatest(
    actions.PAYMENT_ADD_CARD_REQUESTED,
    untilSignOut(unlessChallenged(doPaymentsAddCard)),
  );
  yield* fork(watchThreeDS);
}
