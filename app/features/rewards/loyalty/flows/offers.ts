import { getIsLoyaltyClaimableOffersEnabled } from '#/core/featureFlags/selectors';
import { readMark, readNumber, writeMark } from '#/core/helpers/marks';
import { t } from '#/core/i18n/I18n';
import {
  MOBILE_API_PROXY_REQUEST,
  SHOP_DIRECTORY_AUTHORIZED_REQUEST,
} from '#/core/requests/actionTypes';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { request } from '#/core/requests/request';
import { queueSnackBar } from '#/core/sharedComponents/snackBar/actions';
import type { Action } from '#/core/state/actions';
import { ask, call, put, select } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { addNotificationItem } from '#/features/account/notices/actions';
import * as actions from '../actions';
import {
  HAS_SHOWN_LOYALTY_HUB_TUTORIAL,
  HAS_SHOWN_OFFER_SHARING_TOOLTIP,
  LAST_NUMBER_OFFERS_TO_ACTIVATE,
  LOYALTY_SNACKBAR_DURATION,
} from '../constants';
import { getIsAlreadyActive } from '../offers/offerRules';
import { getIsEnrolled } from '../selectors';

const getClaimableCount = (state: RootState) => state.loyalty.offers.availableOffersCount;

const claimOffersSnackBar = (quantity: number) =>
  queueSnackBar({
    message: t('loyaltyV2.offers.numberOffersToActivateSnackBar.message', { quantity }),
    ctaText: t('loyaltyV2.offers.numberOffersToActivateSnackBar.ctaText'),
    navigationAction: { routeName: 'loyaltyAvailableOffers' },
    displayType: 'DEFAULT',
    duration: LOYALTY_SNACKBAR_DURATION,
    channel: 'loyalty-offers',
  });

export function* doGetOffersRequest({
  screenContext,
}: Action<typeof actions.GET_OFFERS_REQUEST>): Saga {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doGetLoyaltyOffersRequest,
    successType: actions.GET_OFFERS_SUCCESS,
    failureType: actions.GET_OFFERS_FAILURE,
    reads: ['loyalty', 'orders'],
  });
  if (outcome.type === actions.GET_OFFERS_FAILURE) return;

  const lastCount = yield* call(readNumber, LAST_NUMBER_OFFERS_TO_ACTIVATE);
  const count = yield* select(getClaimableCount);
  if ((yield* select(getIsEnrolled)) && count > lastCount) {
    if (screenContext === 'hub') yield* put(claimOffersSnackBar(count));
    yield* put(addNotificationItem({ text: 'New offers available', channel: 'loyalty' }));
    yield* call(writeMark, LAST_NUMBER_OFFERS_TO_ACTIVATE, count);
  }
  if (!(yield* call(readMark, HAS_SHOWN_OFFER_SHARING_TOOLTIP))) {
    yield* put(actions.updateShowOfferSharingTooltip(true));
  }
}

const areClaimed = (state: RootState, offerIds: readonly number[]) =>
  offerIds.every(id =>
    state.loyalty.offers.offers.some(offer => offer.offerId === id && getIsAlreadyActive(offer)),
  );

export function* doActivateOffersRequest({
  offerIds,
}: Action<typeof actions.ACTIVATE_OFFERS_REQUEST>): Saga {
  const outcome = yield* request({
    type: MOBILE_API_PROXY_REQUEST,
    apiFunction: apiEndpoints.doActivateLoyaltyOffersRequest,
    apiArgumentsArray: [offerIds],
    successType: actions.ACTIVATE_OFFERS_SUCCESS,
    failureType: actions.ACTIVATE_OFFERS_FAILURE,
    changes: 'loyalty',
  });
  if (outcome.type === actions.ACTIVATE_OFFERS_FAILURE) {
    // The claim may have been taken, and its answer lost.
    const reloaded = yield* ask(actions.getOffers(true, 'claim'), [
      actions.GET_OFFERS_SUCCESS,
      actions.GET_OFFERS_FAILURE,
    ]);
    if (reloaded.type === actions.GET_OFFERS_FAILURE) return;
    if (!(yield* select(areClaimed, offerIds))) {
      yield* put(outcome);
      return;
    }
  }

  yield* call(writeMark, LAST_NUMBER_OFFERS_TO_ACTIVATE, yield* select(getClaimableCount));
  if (yield* select(getIsLoyaltyClaimableOffersEnabled)) {
    yield* put(
      queueSnackBar({
        message: t('loyaltyV2.offers.activateOffer.toastMessage'),
        duration: LOYALTY_SNACKBAR_DURATION,
        channel: 'loyalty',
        displayType: 'SUCCESS',
      }),
    );
  }
}

export function* doGetNuvraAffiliateOffersRequest(): Saga {
  yield* request({
    type: SHOP_DIRECTORY_AUTHORIZED_REQUEST,
    apiFunction: apiEndpoints.doFetchNuvraAffiliateOffers,
    successType: actions.GET_NUVRA_AFFILIATE_OFFERS_SUCCESS,
    failureType: actions.GET_NUVRA_AFFILIATE_OFFERS_FAILURE,
  });
}

/** The tutorial is closed: what it has hidden so far can be told. */
export function* doUpdateHubTutorial({ show }: Action<typeof actions.UPDATE_HUB_TUTORIAL>): Saga {
  if (show) return;
  yield* call(writeMark, HAS_SHOWN_LOYALTY_HUB_TUTORIAL, true);
  const count = yield* select(getClaimableCount);
  if ((yield* select(getIsEnrolled)) && count > 0) yield* put(claimOffersSnackBar(count));
}
