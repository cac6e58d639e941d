/*
 * Gives the add-to-wallet screen its wallet, its loading state and its press handler. On mount it
 * asks for the phone's default wallet and, if the store knows neither a card nor its absence,
 * fetches the card. When the store then says there is none, a new card is requested, except in the
 * test variant. A press logs the event and either starts provisioning or dispatches a pretended
 * outcome.
 */
import { useEffect, useState } from 'react';

import { getRegistrationSuccessScreenCardSetupCTA } from '#/core/featureFlags/fieldSelectors';
import { action } from '#/core/state/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { REFUND_MEMBERSHIP_REQUEST } from '#/features/rewards/membership/actions';
import { getShouldShowMemberActive } from '#/features/rewards/membership/activeMemberSelectors';
import { captureException } from '#/platform/measuring/crashReporting';
import * as actions from '../actions';
import { PRETENDED_WALLET_TOKEN } from '../constants';
import { quietFetch } from '../flows/getCard';
import { GetDefaultNFCPaymentMethod } from '../getDefaultNFCPaymentMethod';
import { getLumoraCardNotFound, getLumoraCardToken, getTestCrestCardRedPath } from '../selectors';
import { NFCPaymentMethods } from '../types';
import { useSetUpEvent } from './useSetUpEvent';
import { WalletButtonLabels } from './WalletButton';

const REQUESTS = [
  actions.CREATE_LUMORA_CARD_REQUEST,
  actions.ADD_LUMORA_CARD_TO_WALLET_REQUEST,
  actions.ID_VERIFICATION_REQUEST,
  actions.CARD_PROVISION_SCAN_REQUEST,
  // Who gets the fee back must not add the card meanwhile.
  REFUND_MEMBERSHIP_REQUEST,
];

const PRETENDED = { isCardAddedToWatch: false, walletToken: PRETENDED_WALLET_TOKEN };

export const useAddToWallet = () => {
  const dispatch = useAppDispatch();
  const logEvent = useSetUpEvent('Viewed Provisioning Add To Wallet');
  const isActiveMember = useAppSelector(getShouldShowMemberActive);
  const { isTest } = useAppSelector(getRegistrationSuccessScreenCardSetupCTA);
  const hasNoCard = useAppSelector(getLumoraCardNotFound);
  // Neither a token nor a "not found" is in the store yet. This drives the fetch below, and it
  // turns false on either answer.
  const isUnknown = !useAppSelector(getLumoraCardToken) && !hasNoCard;
  const isBusy = useIsLoading(REQUESTS, true);
  const isFetching = useIsLoading(actions.getLumoraCardRoutine.REQUEST, true);

  const [wallet, setWallet] = useState(NFCPaymentMethods.None);
  useEffect(() => {
    // Until this settles the wallet is None. A rejected lookup is reported, and the pretended
    // token's provider stands in so that the button still has a wallet.
    GetDefaultNFCPaymentMethod().then(setWallet, (error: unknown) => {
      captureException(error);
      setWallet(PRETENDED_WALLET_TOKEN.walletProvider);
    });
  }, []);

  // Not every way here leads past the card tab, which fetches the card.
  useEffect(() => {
    if (isUnknown) dispatch(quietFetch());
  }, [dispatch, isUnknown]);

  useEffect(() => {
    if (hasNoCard && !isTest) dispatch(actions.createNewCard(true));
  }, [dispatch, hasNoCard, isTest]);

  const addToWalletPress = () => {
    logEvent(`Pressed - ${WalletButtonLabels[wallet]}`, { isActiveMember });
    // The red path comes first, so it yields a failure even in the test variant.
    if (getTestCrestCardRedPath())
      dispatch(action(actions.ADD_LUMORA_CARD_TO_WALLET_FAILURE, PRETENDED));
    else if (isTest) dispatch(action(actions.ADD_LUMORA_CARD_TO_WALLET_SUCCESS, PRETENDED));
    else dispatch(actions.cardProvisionScanRequest());
  };

  // A fetch blocks the screen only while the card is unknown; a refetch of a known card leaves the
  // button usable.
  const isLoading = isBusy || (isUnknown && isFetching);
  return { wallet, isActiveMember, isLoading, addToWalletPress };
};
