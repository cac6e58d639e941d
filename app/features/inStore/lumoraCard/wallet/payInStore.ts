import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { watchLeaving } from '#/core/navigation/presence';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';
import { ask, call, put, select, selectState } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import { getMembershipStatus } from '#/features/rewards/membership/selectors';
import { UPDATE_LUMORA_CARD_ADDED_TO_WALLET } from '../actions';
import { failureToast } from '../errorToasts';
import { removeCardCache } from '../flows/cardCache';
import { quietFetch } from '../flows/getCard';
import {
  getIsLMCardMismatch,
  getIsLumoraCardAddedToWallet,
  getLMCardType,
  getLumoraCardWalletToken,
} from '../selectors';
import { FindDeactivatedLumoraCard, PresentLMCardForPayment } from './walletBridge';

/** The back-end changes the card's type a little after the membership has changed. */
function* doesCardFitMembership(): Saga<boolean> {
  if (!(yield* select(getIsLMCardMismatch))) return true;
  yield* removeCardCache();
  yield* ask(quietFetch(), UPDATE_LUMORA_CARD_ADDED_TO_WALLET);

  const state = yield* selectState();
  if (!getIsLMCardMismatch(state)) return true;
  yield* put(
    failureToast(
      t('POS.card.lumoraCard.handleLMCardTypeCheckMismatch.error.text'),
      t('POS.card.lumoraCard.handleLMCardTypeCheckMismatch.error.cta'),
    ),
  );
  amplitudeClient.logEventWithProps(analyticsEventNames.LM_CARD_MISMATCH, {
    cardType: getLMCardType(state),
    membershipStatus: getMembershipStatus(state),
  });
  return false;
}

export function* doShowWalletToPayInStore(): Saga {
  const hasLeft = watchLeaving();
  if (!(yield* doesCardFitMembership()) || hasLeft()) return;
  const state = yield* selectState();
  if (!isIOS || getIsLumoraCardAddedToWallet(state)) {
    yield* call(PresentLMCardForPayment, getLumoraCardWalletToken(state));
    return;
  }
  amplitudeClient.logEventWithProps(analyticsEventNames.DISPLAYED_CARD_ACTIVATION_WATCH_TOAST, {
    category: 'Instore',
  });
  yield* put(
    showToast({
      content: t('POS.card.lumoraCard.inStore.toast', {
        activeLMCardName: getActiveLumoraCardName(state),
      }),
      type: 'ORCA',
      duration: TOAST_DURATION.MEDIUM,
      postion: 'BOTTOM',
    }),
  );
}

export function* doShowDeactivatedCardURL(): Saga {
  if (isIOS) yield* call(FindDeactivatedLumoraCard);
}
