import { useEffect, useState } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { isValidDecimalNumber } from '#/core/helpers/validators/isValidDecimalNumber';
import { t } from '#/core/i18n/I18n';
import { centsToDollarsString, type MoneyText } from '#/core/i18n/money';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getCreditLimit as requestCreditLimit } from '#/features/account/creditLimit/actions';
import {
  getCreditLimit,
  getErrorMessage,
  getIsCreditLimitFetched,
} from '#/features/account/creditLimit/selectors';
import { getValidationErrorMessage, isValidPurchaseAmount } from '../../amountRules';
import { FALLBACK_PURCHASE_AMOUNT } from '../../constants';
import { DEFAULT_ERROR_TEXT } from '../../errorCodes';
import { getCartPriceCents } from '../../formFill/ghostCardFillrUtils';
import { useGenerateRequestBody } from '../../useGenerateRequestBody';
import { useGetCurrency } from '../../useGetCurrency';
import type { PurchaseAmountParams } from './types';

/** An amount, or what stands there while its figures before or after the point are typed anew. */
const TYPEABLE = /^\d*(\.\d{0,2})?$/;

/** The amount in the field: the cart's, then the back-end's suggestion, then what is typed. */
export const usePurchaseAmount = ({
  merchant,
  merchantLimit,
  lastSeenCart: cart,
  scrapedDetail,
}: PurchaseAmountParams) => {
  const dispatch = useAppDispatch();
  const balance = useAppSelector(getCreditLimit);
  const isBalanceKnown = useAppSelector(getIsCreditLimitFetched);
  const balanceError = useAppSelector(getErrorMessage);
  const generateBody = useGenerateRequestBody(merchant);
  const currency = useGetCurrency()(cart?.currency);

  const [cartAmount] = useState(
    cart ? centsToDollarsString(getCartPriceCents(cart)) : FALLBACK_PURCHASE_AMOUNT,
  );
  const [suggested, setSuggested] = useState<MoneyText>();
  const [typed, setTyped] = useState<string>();
  const [isAnalysing, setIsAnalysing] = useState(Boolean(cart));
  const text = typed ?? suggested?.amount ?? cartAmount;
  const requested: MoneyText = { amount: text, currency };

  const open = useEffectEvent(() => {
    dispatch(requestCreditLimit());
    if (!cart) return;
    mobileApiProxyClient
      .analyzeSingleUseCard(generateBody(cart, requested, scrapedDetail))
      .then(({ data }) => setSuggested(data.suggestedCheckoutDetails.suggestedCheckoutAmount))
      // The cart's own amount stays.
      .catch(() => {})
      .finally(() => setIsAnalysing(false));
  });
  useEffect(() => open(), []);

  /** Says whether the text was taken. Many keypads have a comma in place of the point. */
  const change = (entered: string) => {
    const next = entered.replace(',', '.');
    const isTaken = TYPEABLE.test(next);
    if (isTaken) setTyped(next);
    return isTaken;
  };

  const amount = parseFloat(text);
  const isComplete = isValidDecimalNumber(text);
  return {
    cartAmount,
    suggested,
    requested,
    isAnalysing,
    change,
    isValid: isComplete && isValidPurchaseAmount(amount, balance, merchantLimit),
    ruleMessage: isBalanceKnown
      ? getValidationErrorMessage(amount, balance, merchantLimit, merchant.name)
      : balanceError && t(DEFAULT_ERROR_TEXT),
  };
};

export type PurchaseAmount = ReturnType<typeof usePurchaseAmount>;
