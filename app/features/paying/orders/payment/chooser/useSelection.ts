import { useState } from 'react';

import { APPLE_PAY_EVENTS } from '#/core/analytics/eventTables';
import { amplitudeClient } from '#/core/analytics/facade';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { selectBankAccount } from '#/features/paying/bankAccounts/actions';
import { getBankAccountSelectedId } from '#/features/paying/bankAccounts/selectors';
import type { BankAccountId } from '#/features/paying/bankAccounts/types';
import { existingCardSelected } from '#/features/paying/cards/actions';
import { getCardsState } from '#/features/paying/cards/selectors';
import type { ChooserRoute, Selection } from './types';

const NOTHING: Selection = {
  cardToken: '',
  bankAccountId: null,
  isApplePay: false,
  isTindlePay: false,
};

/** The chosen card and bank account live in their slices, where the payment flows see them too. */
export const useSelection = (routeName: ChooserRoute) => {
  const dispatch = useAppDispatch();
  const cardToken = useAppSelector(state => getCardsState(state).existingCardToken);
  const bankAccountId = useAppSelector(getBankAccountSelectedId);
  const [isApplePay, setIsApplePay] = useState(false);
  const [isTindlePay, setIsTindlePay] = useState(false);

  /** Clears the other kinds, and logs nothing. */
  const selectOnly = (chosen: Partial<Selection>) => {
    const next = { ...NOTHING, ...chosen };
    setIsApplePay(next.isApplePay);
    setIsTindlePay(next.isTindlePay);
    dispatch(existingCardSelected(next.cardToken));
    dispatch(selectBankAccount(next.bankAccountId));
  };

  const recordChangePaymentMethod = (method: string) =>
    amplitudeClient.logEventWithProps('Change Payment Method - V2', {
      method,
      context: APPLE_PAY_EVENTS[routeName] ?? '',
    });

  return {
    selection: { cardToken, bankAccountId, isApplePay, isTindlePay } satisfies Selection,
    selectOnly,
    handleSelectCard: (token: string | null) => {
      selectOnly({ cardToken: token });
      if (isApplePay || bankAccountId !== null) recordChangePaymentMethod('CreditCard');
    },
    handleSelectBankAccount: (id: BankAccountId | null) => {
      selectOnly({ bankAccountId: id });
      if (isApplePay || cardToken) recordChangePaymentMethod('BankAccount');
    },
    onSelectApplePay: () => {
      selectOnly({ isApplePay: true });
      if (!isApplePay) recordChangePaymentMethod('ApplePay');
    },
    onSelectTindlePay: () => {
      selectOnly({ isTindlePay: true });
      if (!isTindlePay) recordChangePaymentMethod('TindlePay');
    },
  };
};

export type Selecting = ReturnType<typeof useSelection>;
