import { asApiError } from '#/core/errors/asApiError';
import {
  getLumoraCardEnabled,
  getLumoraCardOnForegroundEnabled,
} from '#/core/featureFlags/selectors';
import { isOnShow } from '#/core/navigation/presence';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { routineRequest } from '#/core/requests/request';
import { type Action, action } from '#/core/state/actions';
import { ask, call, put, select, selectState, spawn } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { captureException } from '#/platform/measuring/crashReporting';
import {
  CLEAR_ERROR,
  getLumoraCardRoutine,
  updateLumoraCardAddedToWallet,
  updateLumoraCardAddedToWatch,
} from '../actions';
import { IN_NO_WALLET, PRETENDED_WALLET_TOKEN } from '../constants';
import { cardNotFoundErrorToast, clearErrors, tryLaterToast } from '../errorToasts';
import {
  getIsFakeLumoraCardAdded,
  getIsLumoraCardAdded,
  getIsLumoraCardAddedToWallet,
  getLumoraCardNotFound,
  getLumoraCardToken,
  getLumoraCardWalletToken,
} from '../selectors';
import { type LumoraCardRecord, NFCPaymentMethods, type WalletToken } from '../types';
import { GetLumoraCardInWallet, IsCardAddedToWatch } from '../wallet/walletBridge';
import { cacheCard, readCachedCard } from './cardCache';
import { showTryAgainError } from './createCard';

interface Whereabouts {
  walletToken: WalletToken;
  isInWallet: boolean;
  isOnWatch: boolean;
}

/** Nothing, where the wallets can't be asked. */
const locate = async (card: LumoraCardRecord): Promise<Whereabouts | undefined> => {
  try {
    const walletToken = await GetLumoraCardInWallet(card);
    const isInWallet = walletToken.walletProvider !== NFCPaymentMethods.None;
    return { walletToken, isInWallet, isOnWatch: await IsCardAddedToWatch(card) };
  } catch (error) {
    captureException(error);
    return undefined;
  }
};

/** The wallet's update comes last: others wait for it. */
function* report({ walletToken, isInWallet, isOnWatch }: Whereabouts): Saga {
  yield* put(updateLumoraCardAddedToWatch(isOnWatch));
  yield* put(updateLumoraCardAddedToWallet(isInWallet, walletToken));
}

/** Without a signal in the store, the card is still in the wallet. */
function* reportWhatIsKnown(): Saga {
  const state = yield* selectState();
  yield* put(
    updateLumoraCardAddedToWallet(
      getIsLumoraCardAddedToWallet(state),
      getLumoraCardWalletToken(state),
    ),
  );
}

/**
 * Right after it was added, only the phone may know of the new token. One that the back-end has named before, and names
 * no longer, was taken back.
 */
function* withOwnToken(
  card: LumoraCardRecord,
  before: RootState['lumoraCard'],
): Saga<LumoraCardRecord> {
  const { referenceId, serviceProvider = '' } = yield* select(getLumoraCardWalletToken);
  const named = card.walletTokens ?? [];
  const isKnown = [...named, ...(before.walletTokens ?? [])].some(
    token => token.referenceId === referenceId,
  );
  if (!referenceId || isKnown || card.token !== before.token) return card;
  return { ...card, walletTokens: [...named, { referenceId, serviceProvider }] };
}

function* updateLumoraCardState(card: LumoraCardRecord, reportsMissing = false): Saga {
  const whereabouts = yield* call(locate, card);
  if (!whereabouts) {
    yield* reportWhatIsKnown();
    return;
  }
  if (reportsMissing && !whereabouts.isInWallet) yield* cardNotFoundErrorToast();
  yield* report(whereabouts);
  // Not waited for: a trigger that came meanwhile would be dropped, and never get its update.
  yield* spawn(cacheCard, card);
}

/** The cached card is trusted only as long as a wallet still holds it. */
function* serveFromCache(isFake: boolean): Saga<boolean> {
  const card = yield* readCachedCard();
  const whereabouts = card && (yield* call(locate, card));
  if (!whereabouts || !(isFake || whereabouts.isInWallet || whereabouts.isOnWatch)) return false;
  yield* put(getLumoraCardRoutine.success({ data: card }));
  yield* report(whereabouts);
  return true;
}

/** Who may have the card already isn't asked to set it up. */
function* leaveSetUp(): Saga {
  const state = yield* selectState();
  if (getLumoraCardToken(state) || getLumoraCardNotFound(state)) return;
  if (isOnShow('lumoraCardAddToWallet')) yield* showTryAgainError();
}

/** Every run puts the routine's success or failure, and after it one update of the wallet. */
export function* doGetLumoraCard({
  payload: { showErrorOnFailure },
}: Action<typeof getLumoraCardRoutine.TRIGGER>): Saga {
  const isFake = yield* select(getIsFakeLumoraCardAdded);
  if (yield* serveFromCache(isFake)) return;

  yield* put(action(CLEAR_ERROR));
  const { lumoraCard: before } = yield* selectState();
  const outcome = yield* ask(getLumoraCardRoutine.request(), [
    getLumoraCardRoutine.SUCCESS,
    getLumoraCardRoutine.FAILURE,
  ]);
  const isFetched = outcome.type === getLumoraCardRoutine.SUCCESS;

  if (isFake) {
    if (isFetched) yield* spawn(cacheCard, outcome.payload.data);
    yield* put(updateLumoraCardAddedToWallet(true, PRETENDED_WALLET_TOKEN));
  } else if (isFetched) {
    const card = yield* withOwnToken(outcome.payload.data, before);
    yield* updateLumoraCardState(card, showErrorOnFailure);
  } else if (asApiError(outcome.payload).error === 404) {
    yield* put(updateLumoraCardAddedToWallet(false, IN_NO_WALLET));
    if (showErrorOnFailure) yield* cardNotFoundErrorToast();
  } else {
    yield* leaveSetUp();
    yield* reportWhatIsKnown();
    if (showErrorOnFailure) yield* put(tryLaterToast(clearErrors));
  }
}

export function* doGetLumoraCardRequest(): Saga {
  yield* routineRequest({
    routine: getLumoraCardRoutine,
    apiFunction: apiEndpoints.doGetLumoraCardRequest,
  });
}

export const quietFetch = () => getLumoraCardRoutine.trigger({ showErrorOnFailure: false });

const hasCardToRefresh = (state: RootState) =>
  getIsAuthenticated(state) && getLumoraCardEnabled(state) && getIsLumoraCardAdded(state);

/** The card may have been taken out of the wallet meanwhile. */
export function* doGetLumoraCardOnForeground(): Saga {
  const state = yield* selectState();
  if (hasCardToRefresh(state) && getLumoraCardOnForegroundEnabled(state))
    yield* doGetLumoraCard(quietFetch());
}

export function* prefetchLumoraCard(): Saga {
  if (yield* select(hasCardToRefresh)) yield* put(quietFetch());
}
