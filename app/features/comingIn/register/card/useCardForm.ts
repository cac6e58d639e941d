import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

import { MAX_CVV_AMEX_LENGTH, MAX_CVV_LENGTH } from '#/core/constants/limits';
import { CARD_BRAND_NAMES } from '#/core/constants/payments';
import { ownEntry } from '#/core/helpers/ownEntry';
import { t } from '#/core/i18n/I18n';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import {
  addCardError,
  cardClientSideValidation,
  newCardDetailsChanged,
  resetCardErrors,
} from '#/features/paying/cards/actions';
import {
  formatCardNumber,
  toBaseCardNumber,
} from '#/features/paying/cards/cardForm/cardFormHelpers';
import { scanIntoForm } from '#/features/paying/cards/cardForm/scanIntoForm';
import { getConfiguration, getNewCard } from '#/features/paying/cards/selectors';
import type { CardParams } from '#/features/paying/cards/types';
import { recogniseBrand } from './cardEntry';

/** The first generation's form edits the slice's new card, which outlasts the loader. */
export const useCardForm = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const navigation = use(NavigationContext);
  const card = useAppSelector(getNewCard);
  const configuration = useAppSelector(getConfiguration);
  const brand = card.cardNumber ? recogniseBrand(card.cardNumber, configuration) : undefined;
  const brandName = brand ? (ownEntry(CARD_BRAND_NAMES, brand) ?? brand) : null;

  /** Not what was drawn: browsers leave a field before its last digit is. */
  const getTyped = () => getNewCard(store.getState());
  const change = (changes: CardParams) =>
    dispatch(newCardDetailsChanged({ ...getTyped(), ...changes }));
  const takeScanned = (scanned: CardParams) =>
    change({
      cardNumber: scanned.cardNumber,
      cardHolderName: scanned.cardHolderName,
      cardExpiryMonth: scanned.cardExpiryMonth,
      cardExpiryYear: scanned.cardExpiryYear,
      cardSecurityCode: scanned.cardSecurityCode,
      usedOCR: true,
    });
  return {
    card,
    brandName,
    numberText: formatCardNumber(card.cardNumber, brandName),
    codeLength: brand === 'AMEX' ? MAX_CVV_AMEX_LENGTH : MAX_CVV_LENGTH,
    change,
    changeNumber: (typed: string) => {
      dispatch(resetCardErrors());
      change({ cardNumber: toBaseCardNumber(typed) });
    },
    checkNumber: () => {
      const typed = getTyped();
      if (typed.cardNumber && navigation?.isFocused() !== false) {
        dispatch(cardClientSideValidation(typed, true));
      }
    },
    /** January may be typed as 1. */
    completeMonth: () => {
      if (getTyped().cardExpiryMonth === '1') change({ cardExpiryMonth: '01' });
    },
    changeName: (cardHolderName: string) => {
      dispatch(
        /\d{3}$/.test(cardHolderName)
          ? addCardError(t('cards.cardForm.nameDidChange.error'), 'cardHolderName')
          : resetCardErrors(),
      );
      change({ cardHolderName });
    },
    scan: () => void scanIntoForm(true, takeScanned),
  };
};
