/*
 * Tells the consumer that a bank payment was made but is still pending. Closing the page shows a
 * single toast, about loyalty or about the pending payment, and returns to the order.
 */
import { t } from '../../i18n/I18n';
import { showLoyaltyToastOnOrderPayment } from '../../loyalty/actions';
import { showLoyaltyToastOnOrderACHPayment } from '../../loyalty/selectors';
import type { LoyaltyToastInfo } from '../../loyalty/types';
import { NavigationService } from '../../navigation/NavigationService';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMHtmlText } from '../../sharedComponents/text/LMHtmlText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { s, sizes } from '../../styles/tachyons';
import { type PaidOrder, paymentPendingToast } from '../closePendingScreen';
import { BankPage } from '../components/BankPage';

interface Props extends PaidOrder {
  /** Formatted. */
  amount: string;
  loyaltyToastData?: LoyaltyToastInfo;
}

/** A payment from a bank account takes days to clear. */
export const BankAccountPaymentSuccessPending = ({ amount, loyaltyToastData }: Props) => {
  const dispatch = useAppDispatch();
  // The selector is built from this payment's loyalty data, which may be undefined.
  const isWorthAToast = useAppSelector(showLoyaltyToastOnOrderACHPayment(loyaltyToastData));

  const close = () => {
    // Exactly one toast is dispatched. The data is tested as well as the flag because the flag
    // alone doesn't tell TypeScript that the data is there. Without loyalty data the choice falls
    // on paymentPendingToast.
    dispatch(
      loyaltyToastData && isWorthAToast
        ? showLoyaltyToastOnOrderPayment(loyaltyToastData)
        : paymentPendingToast(),
    );
    NavigationService.returnToOrderScreen();
  };

  // The two paragraphs are translated here because LMHtmlText is given finished HTML, while the
  // title and the button take a text id.
  return (
    <BankPage
      buttons={
        <LMButton
          I18nId="bankAccount.success.payment.pending.cta"
          semiRounded
          buttonV2
          accessibilityLabel="closeButton"
          onPress={close}
          testID="closePendingScreenButton"
        />
      }
    >
      <LMTitleText
        I18nId="bankAccount.success.payment.pending.header"
        interpolationValues={{ amount }}
      />
      <LMHtmlText
        html={t('bankAccount.success.payment.pending.duration')}
        fontSize={sizes.f5}
        containerStyle={s.mt3}
      />
      <LMHtmlText
        html={t('bankAccount.success.payment.pending.info')}
        fontSize={sizes.f5}
        containerStyle={s.mt3}
      />
    </BankPage>
  );
};
