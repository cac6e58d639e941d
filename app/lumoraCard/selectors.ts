/*
 * Reads the card's slice of the state, with a fallback for when it is absent.
 */
import { getFeatureFlags } from '../featureFlags/readFlags';
import type { RootState } from '../state/types';
import { NFCPaymentMethods, type WalletToken } from './types';

/**
 * Optional, so each selector must cope without it: the token becomes null, the provider None.
 */
interface LumoraCardSlice {
  lumoraCard?: {
    token: string | null;
    lastFour: string | null;
    walletToken: WalletToken;
    isLumoraCardAddedToWallet: boolean;
    isLumoraCardAddedToWatch: boolean;
  };
}

type State = RootState & LumoraCardSlice;

export const getLumoraCardToken = (state: State) => state.lumoraCard?.token ?? null;

export const getLastFour = (state: State) => state.lumoraCard?.lastFour ?? null;

export const getWalletProvider = (state: State) =>
  state.lumoraCard?.walletToken.walletProvider ?? NFCPaymentMethods.None;

/** Follows the flags as they were fetched: a developer's overrides send no events. */
export const shouldLogAmplitudeEventsForLumoraCard = (state: RootState): boolean => {
  const flags = getFeatureFlags(state);
  // One of the two flags is enough, and a flag that wasn't fetched counts as off.
  return ['lumora-card', 'lumora-card-au'].some(flag => flags[flag]?.logAmplitudeEvent);
};

/**
 * A phone's wallet or a watch alone suffices.
 */
export const getIsLumoraCardAdded = ({ lumoraCard }: State): boolean =>
  Boolean(lumoraCard?.isLumoraCardAddedToWallet || lumoraCard?.isLumoraCardAddedToWatch);
