import { useEffect, useLayoutEffect } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { getBankAccountsSavedAction } from '#/features/paying/bankAccounts/actions';
import { resetNewCard, selectExistingPaymentMethodAction } from '#/features/paying/cards/actions';
import { getCardsState } from '#/features/paying/cards/selectors';
import type { CardRecord } from '#/features/paying/cards/types';
import { isTindlePayAvailable } from '#/features/paying/tindlePay/selectors';
import { setApplePayCardAccepted } from '../../actions';
import { getApplePayCardAccepted } from '../../selectors';
import { getAchEligibilityBasedOnRoute, takesBankAccounts } from './bankOffer';
import type { ChooserProps } from './types';
import type { Selecting } from './useSelection';

/** Starts the selection at the method that pays now, and returns to it. */
export const useCurrentMethod = (
  { paymentMethod, paymentMethodId, routeName }: ChooserProps,
  cards: CardRecord[],
  selecting: Selecting,
) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  // New with each list that arrives. The cards themselves are new whenever an order reloads, which
  // must not swap the consumer's choice for another method.
  const cardList = useAppSelector(state => getCardsState(state).fetchedIds);
  const hasTindlePay = useAppSelector(isTindlePayAvailable);
  const isWalletCardAccepted = useAppSelector(getApplePayCardAccepted);
  const token = paymentMethodId?.toString() ?? null;

  const apply = useEffectEvent(() => {
    selecting.handleSelectCard(token);
    if (paymentMethod === 'APPLE_PAY') selecting.onSelectApplePay();
    if (paymentMethod === 'TINDLE_PAY') selecting.onSelectTindlePay();
    if (!takesBankAccounts(routeName)) return;

    dispatch(getBankAccountsSavedAction());
    if (paymentMethod !== 'ACH_BANK_ACCOUNT') return;
    if (getAchEligibilityBasedOnRoute(store.getState(), routeName)) {
      selecting.handleSelectBankAccount(paymentMethodId ?? null);
    } else {
      selecting.handleSelectCard((cards.find(card => card.preferred) ?? cards[0])?.token ?? '');
    }
  });
  // Before the first paint: the slices still hold what was chosen for the last order.
  useLayoutEffect(() => {
    const { newCardTabSelected } = getCardsState(store.getState());
    apply();
    return () => {
      if (newCardTabSelected) dispatch(selectExistingPaymentMethodAction());
      dispatch(resetNewCard());
    };
  }, [dispatch, store, paymentMethod, paymentMethodId, cardList, routeName]);

  // Who has paid with a new card finds the saved methods at the next payment.
  useEffect(() => () => void dispatch(selectExistingPaymentMethodAction()), [dispatch]);

  const selectOnly = useEffectEvent(selecting.selectOnly);
  useEffect(() => {
    if (paymentMethod === 'TINDLE_PAY' && hasTindlePay) selectOnly({ isTindlePay: true });
  }, [paymentMethod, hasTindlePay]);

  useEffect(() => {
    if (isWalletCardAccepted || paymentMethod !== 'CREDIT_CARD') return;
    selectOnly({ cardToken: token });
    dispatch(setApplePayCardAccepted(true));
  }, [dispatch, isWalletCardAccepted, paymentMethod, token]);
};
