import { useAppSelector } from '#/core/state/hooks';
import * as wallet from '#/features/paying/applePay/selectors';
import { PaymentType } from '../../orderEnums';
import type { ChooserProps } from './types';

/** What this phone and the flags allow of wallet pay here. */
export const useWalletOffer = ({
  paymentMethod,
  orderPaymentType,
  showApplePayPayNow = false,
}: ChooserProps) => {
  const isStandardPossible = useAppSelector(wallet.getIsApplePayStandardPossible);
  const isStandardUsable = useAppSelector(wallet.getIsApplePayStandardPossibleAndUsable);
  const isStandardEmpty = useAppSelector(wallet.getIsApplePayStandardPossibleButNotUsable);
  const isPayNowUsable = useAppSelector(wallet.getIsApplePayPayNowPossibleAndUsable);
  const isPayNowEmpty = useAppSelector(wallet.getIsApplePayPayNowPossibleButNotUsable);

  const isCurrent = paymentMethod === 'APPLE_PAY';
  const isOffered = isStandardUsable || (isPayNowUsable && showApplePayPayNow);
  return {
    isStandardUsable,
    isListed: orderPaymentType !== PaymentType.PCL && (isOffered || isCurrent),
    canPay: isStandardUsable || isPayNowUsable,
    isUnsupported: isCurrent && !isStandardPossible,
    /** The wallet holds no card yet. */
    needsSetUp: isStandardEmpty || (isPayNowEmpty && showApplePayPayNow),
  };
};
