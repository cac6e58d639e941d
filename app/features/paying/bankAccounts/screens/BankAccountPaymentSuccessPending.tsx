import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { showLoyaltyToastOnOrderPayment } from '#/features/rewards/loyalty/actions';
import { showLoyaltyToastOnOrderACHPayment } from '#/features/rewards/loyalty/selectors';
import type { LoyaltyToastInfo } from '#/features/rewards/loyalty/types';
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
  const isWorthAToast = useAppSelector(showLoyaltyToastOnOrderACHPayment(loyaltyToastData));

  const close = () => {
    dispatch(
      loyaltyToastData && isWorthAToast
        ? showLoyaltyToastOnOrderPayment(loyaltyToastData)
        : paymentPendingToast(),
    );
    NavigationService.returnToOrderScreen();
  };

  return (
    <BankPage
      buttons={
        <LMButton
          I18nId="bankAccount.success.payment.pending.cta"
          semiRounded
          buttonV2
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
