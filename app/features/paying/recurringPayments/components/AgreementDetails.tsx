import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getDSSCheckEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { AgreementHeading } from '#/features/paying/purchaseAgreement/components/AgreementHeading';
import { isActive } from '../selectors';
import type { BillingAgreementId, BillingAgreementRecord } from '../types';
import { AgreementPaymentMethodInfo } from './AgreementPaymentMethodInfo';
import { MerchantBox } from './MerchantBox';
import { RecurringPaymentsOrdersListContainer } from './RecurringPaymentsOrdersListContainer';

interface Props {
  agreementId: BillingAgreementId;
  details: BillingAgreementRecord;
}

/** The first digits of a cashless debit card. */
const DSS_BIN = '438875';

export const AgreementDetails = ({
  agreementId,
  details: { status, merchant, paymentMethod },
}: Props) => {
  const { bottom } = useSafeAreaInsets();
  const checksBin = useAppSelector(getDSSCheckEnabled);
  const active = isActive(status);
  return (
    <View style={[s.ph3, s.pt2, { gap: sizes.ma3, paddingBottom: bottom + sizes.pb4 }]}>
      <View style={s.mb2}>
        <AgreementHeading merchantId={merchant?.id} merchantName={merchant?.tradingName}>
          <LMText style={[s.f6, s.gray40]}>
            {t('orders.recurringPaymentsDetails.status')}
            <LMText
              I18nId={
                active
                  ? 'orders.recurringPaymentsDetails.active'
                  : 'orders.recurringPaymentsDetails.inactive'
              }
              style={[s.f6, s.b, active ? s.accessoryMossGem : s.accessoryFire]}
            />
          </LMText>
        </AgreementHeading>
      </View>
      <AgreementPaymentMethodInfo
        paymentMethod={paymentMethod}
        agreementId={agreementId}
        stepTitle={t('orders.recurringPaymentsDetails.backButton')}
      />
      {checksBin && active && paymentMethod?.maskedPan?.startsWith(DSS_BIN) ? (
        <LMErrorText
          I18nId="orders.recurringPaymentsDetails.dssErrorMessage"
          style={[s.f6, s.mb0]}
        />
      ) : null}
      <MerchantBox merchant={merchant} />
      {active ? (
        <LMButton
          semiRounded
          type="transparent-dark"
          I18nId="orders.recurringPaymentsDetails.cancelBtn"
          onPress={() =>
            NavigationService.navigate('cancelRecurringPaymentBottomSheet', { agreementId })
          }
        />
      ) : null}
      <LMText
        I18nId="orders.recurringPaymentsDetails.previousOrdersHeader"
        accessibilityRole="header"
        style={[s.f4, s.b, s.mt2]}
      />
      <RecurringPaymentsOrdersListContainer billingAgreementId={agreementId} />
    </View>
  );
};
