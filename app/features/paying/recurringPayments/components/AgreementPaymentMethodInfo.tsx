import { TouchableOpacity, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { listCards } from '#/features/paying/cards/actions';
import { MethodInfo, methodRow } from '#/features/paying/orders/detail/method/MethodInfo';
import { getTindlePayTag } from '#/features/paying/tindlePay/selectors';
import { getBillingAgreementStatus, isActive } from '../selectors';
import type { BillingAgreementId, BillingAgreementPaymentMethod } from '../types';

interface MethodProps {
  paymentMethod?: BillingAgreementPaymentMethod | null;
}

interface Props extends MethodProps {
  agreementId: BillingAgreementId;
  /** Labels the next screen's back button. */
  stepTitle: string;
}

const NOT_CARDS = ['APPLE_PAY', 'TINDLE_PAY', 'ACH_BANK_ACCOUNT'];

const PaymentMethodInfo = ({ paymentMethod }: MethodProps) => {
  const tindletag = useAppSelector(getTindlePayTag);
  if (!paymentMethod) return <MethodInfo />;

  const { type, cardBrand, maskedPan, expiryDate, issuingBank, numberMask } = paymentMethod;
  const isCard = !NOT_CARDS.includes(type);
  const truncatedNumber = isCard ? maskedPan?.slice(-4) : maskedPan;
  return (
    <>
      <MethodInfo
        isDetailed
        method={{
          method: type,
          brand: cardBrand,
          truncatedNumber,
          issuingBank,
          numberMask,
          tindletag,
        }}
      />
      {isCard && expiryDate ? <LMText style={[s.f5, s.gray40, s.ml3]}>{expiryDate}</LMText> : null}
    </>
  );
};

export const AgreementPaymentMethodInfo = ({ paymentMethod, stepTitle, agreementId }: Props) => {
  const dispatch = useAppDispatch();
  const canChange = isActive(useAppSelector(getBillingAgreementStatus(agreementId)));
  const change = () => {
    dispatch(listCards());
    NavigationService.navigate('agreementChangePaymentMethod', {
      backTitle: stepTitle,
      agreementId,
    });
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityHint={t('payments.container.changePaymentMethod')}
      disabled={!canChange}
      onPress={change}
      style={methodRow}
      testID="agreementPaymentMethod"
    >
      <View style={[s.flx_i, s.flx_row, s.aic, s.mr2]}>
        <PaymentMethodInfo paymentMethod={paymentMethod} />
      </View>
      {canChange ? <ChevronIconThin color={palette.midGray} size={18} /> : null}
    </TouchableOpacity>
  );
};
