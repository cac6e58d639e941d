import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { routineRequest } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  activateOfferRoutine,
  getCashbackOfferRoutine,
  getCashbackOffersByLocationRoutine,
} from '../actions';
import { tell, tellFailure } from '../toasts';

/** In the back-end's unit. */
const CASHBACK_LOCATION_RADIUS = 20;

export function* doGetCashbackOfferRequest({
  payload: { merchantId, offerId },
}: Action<typeof getCashbackOfferRoutine.REQUEST>): Saga {
  yield* routineRequest({
    routine: getCashbackOfferRoutine,
    apiFunction: apiEndpoints.doGetCashbackOffer,
    apiArgumentsArray: [merchantId, offerId],
    reads: 'cashback',
  });
}

export function* doGetCardOffersByLocationRequest({
  payload: { latitude, longitude },
}: Action<typeof getCashbackOffersByLocationRoutine.REQUEST>): Saga {
  yield* routineRequest({
    routine: getCashbackOffersByLocationRoutine,
    apiFunction: apiEndpoints.doGetCardOffersByLocation,
    apiArgumentsArray: [latitude, longitude, CASHBACK_LOCATION_RADIUS],
  });
}

export function* doActivateOffer({
  payload: { merchantId, offerId },
}: Action<typeof activateOfferRoutine.REQUEST>): Saga {
  const outcome = yield* routineRequest({
    routine: activateOfferRoutine,
    apiFunction: apiEndpoints.doActivateOffer,
    apiArgumentsArray: [merchantId, offerId],
    changes: 'cashback',
  });
  yield* put(
    outcome.type === activateOfferRoutine.SUCCESS
      ? tell('cashback.offerDetail.activateSuccess')
      : tellFailure('cashback.offerDetail.activateFailure'),
  );
}
