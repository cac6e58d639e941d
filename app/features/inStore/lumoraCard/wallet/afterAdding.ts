import { environment } from '#/core/config/environment';
import { IN_STORE_ADD_CARD_TO_WALLET_USER_CANCEL } from '#/core/constants/payments';
import { t } from '#/core/i18n/I18n';
import { navigateUnchecked } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow } from '#/core/navigation/presence';
import type { Action } from '#/core/state/actions';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { leaveToShop } from '#/features/comingIn/idv/leaveToShop';
import { refundMembership } from '#/features/rewards/membership/actions';
import {
  getActiveLumoraCardName,
  getShouldShowMemberActive,
} from '#/features/rewards/membership/activeMemberSelectors';
import {
  type ADD_LUMORA_CARD_TO_WALLET_FAILURE,
  type ADD_LUMORA_CARD_TO_WALLET_SUCCESS,
  toggleFakeLumoraCardAdded,
} from '../actions';
import { failureToast } from '../errorToasts';
import { removeCardCache } from '../flows/cardCache';
import { resumeSignUp } from '../setUp/releaseSignUp';

/** Who was adding the watch's card to the phone stays where they are. */
const returnToAddToWallet = () => {
  if (isOnShow('lumoraCardAddCardSuccessModal')) return;
  // Its params tell the screen that the tab waits for it.
  const name = 'lumoraCardAddToWallet';
  const open = NavigationService.openRoutes().find(route => route.name === name);
  NavigationService.dispatch(navigateUnchecked(name, open?.params));
};

export function* doAddLumoraCardToWalletSuccess({
  isCardAddedToWatch,
}: Action<typeof ADD_LUMORA_CARD_TO_WALLET_SUCCESS>): Saga {
  yield* removeCardCache();
  if (yield* resumeSignUp()) return;
  if (yield* select(getShouldShowMemberActive))
    NavigationService.navigate('membershipWelcome', { isCardAddedToWatch });
  else NavigationService.navigate('lumoraCardAddCardSuccessModal', { isCardAddedToWatch });
}

export function* doAddLumoraCardToWalletFailure({
  message,
}: Action<typeof ADD_LUMORA_CARD_TO_WALLET_FAILURE>): Saga {
  if (yield* resumeSignUp()) return;
  if (message === IN_STORE_ADD_CARD_TO_WALLET_USER_CANCEL) {
    returnToAddToWallet();
    return;
  }

  if (yield* select(getShouldShowMemberActive)) {
    yield* put(refundMembership());
    if (environment.isDev) yield* put(toggleFakeLumoraCardAdded());
    return;
  }
  returnToAddToWallet();
  yield* removeCardCache();
  const names = { activeLMCardName: yield* select(getActiveLumoraCardName) };
  yield* put(
    failureToast(
      t('POS.card.lumoraCard.sagas.doAddLumoraCardToWalletFailure.text', names),
      t('POS.card.lumoraCard.sagas.doAddLumoraCardToWalletFailure.label'),
      leaveToShop,
    ),
  );
}

export function* doAddLumoraCardToWalletCancelled(): Saga {
  if (!(yield* resumeSignUp())) returnToAddToWallet();
}
