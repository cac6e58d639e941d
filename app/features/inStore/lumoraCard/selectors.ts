import { environment } from '#/core/config/environment';
import { getFeatureFlags } from '#/core/featureFlags/readFlags';
import { getFriendlyPlatformName } from '#/core/helpers/platform';
import type { RootState } from '#/core/state/types';
import { getShouldShowMemberActive } from '#/features/rewards/membership/activeMemberSelectors';
import { WalletProviderNames } from './constants';
import { LMCardType, NFCPaymentMethods } from './types';

export const getHasAttemptedFetch = (state: RootState) => state.lumoraCard.hasAttemptedFetch;
export const getLumoraCardToken = (state: RootState) => state.lumoraCard.token;
export const getLumoraCardPinToken = (state: RootState) => state.lumoraCard.pinToken;
export const getLumoraCardWalletToken = (state: RootState) => state.lumoraCard.walletToken;
export const getIsLumoraCardTabLoaded = (state: RootState) =>
  state.lumoraCard.isLumoraCardTabLoaded;
export const getShowInStoreToolTip = (state: RootState) => state.lumoraCard.showInStoreToolTip;
export const getError = (state: RootState) => state.lumoraCard.error;
export const getSkipTutorial = (state: RootState) => state.lumoraCard.skipTutorial;
export const getLastFour = (state: RootState) => state.lumoraCard.lastFour;
export const getPinSet = (state: RootState) => state.lumoraCard.pinSet;
export const getLMCardType = (state: RootState) => state.lumoraCard.cardType;
export const getShowRenewToast = (state: RootState) => state.lumoraCard.showRenewToast;
export const getFromRegistration = (state: RootState) => state.lumoraCard.fromRegistration;
export const getWalletProvider = (state: RootState) => state.lumoraCard.walletToken.walletProvider;

export const getIsFakeLumoraCardAdded = (state: RootState) =>
  environment.fakeLumoraCardAdded || state.lumoraCard.isFakeLumoraCardAdded;

export const getTestCrestCardRedPath = () => environment.testCrestCardRedPath;

export const getIsLumoraCardAddedToWallet = (state: RootState) =>
  state.lumoraCard.isLumoraCardAddedToWallet || getIsFakeLumoraCardAdded(state);

/** To the phone's wallet, or to the watch. */
export const getIsLumoraCardAdded = (state: RootState) =>
  getIsLumoraCardAddedToWallet(state) || state.lumoraCard.isLumoraCardAddedToWatch;

export const getLumoraCardNotFound = (state: RootState) =>
  state.lumoraCard.lumoraCardNotFound && !getIsFakeLumoraCardAdded(state);

export const getHasLumoraCardWalletToken = (state: RootState) =>
  Boolean(getLumoraCardWalletToken(state).referenceId);

export const getWalletProviderFriendlyName = (state: RootState) => {
  const provider = getWalletProvider(state);
  const name =
    provider === NFCPaymentMethods.None ? getFriendlyPlatformName() : WalletProviderNames[provider];
  return `${name} Pay`;
};

/** Follows the flags as they were fetched: a developer's overrides send no events. */
export const shouldLogAmplitudeEventsForLumoraCard = (state: RootState): boolean => {
  const flags = getFeatureFlags(state);
  return ['lumora-card', 'lumora-card-au'].some(flag => flags[flag]?.logAmplitudeEvent);
};

/** A member holds the card of who is none, or the other way round. */
export const getIsLMCardMismatch = (state: RootState) =>
  getLMCardType(state) ===
  (getShouldShowMemberActive(state) ? LMCardType.IN_STORE : LMCardType.ANYWHERE);
