import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { ActivePromoBanner } from '#/features/account/creditLimit/promo/ActivePromoBanner';
import { getIsLumoraCardAddedToWallet } from '#/features/inStore/lumoraCard/selectors';
import { FineDots } from '../FineDots';
import { getCurrentPreApprovalSummary, getPreApprovalError } from '../selectors';
import { InStoreAddCardToPhone } from './InStoreAddCardToPhone';
import { InStorePayButton } from './InStorePayButton';
import { getPayTextKey } from './payButtonText';
import { PreApprovalCardInfo } from './PreApprovalCardInfo';
import { TermsAndConditions } from './TermsAndConditions';

const openPromoWallet = () => NavigationService.navigate('promoWallet', { backTitle: '' });

/** The checkout from the payment method down to its buttons. */
export const InStorePayment = ({ loading }: { loading: boolean }) => {
  const country = useAppSelector(getCountryCode);
  const hasSummary = useAppSelector(state => Boolean(getCurrentPreApprovalSummary(state)));
  const hasError = useAppSelector(state => Boolean(getPreApprovalError(state)));
  const isOnPhone = useAppSelector(getIsLumoraCardAddedToWallet);
  const payTextKey = useAppSelector(getPayTextKey);
  // The terms of the United States link to the summary's agreement.
  const hasTerms = country !== 'US' || hasSummary;
  const isReady = !loading && !hasError;

  return (
    <>
      <PreApprovalCardInfo
        loading={loading}
        isPosting={loading}
        paymentListRouteName="lumoraCardPaymentList"
        style={s.mt3}
      />
      {loading ? null : <ActivePromoBanner onPress={openPromoWallet} style={s.mt3} />}
      {!loading && country === 'GB' ? (
        <LMText
          I18nId="POS.card.lumoraCard.checkout.explanation"
          interpolationValues={{ repayment: t('repayment') }}
          style={[s.f7, s.copyGray, s.mt3]}
        />
      ) : null}
      <FineDots style={[s.mt3, hasTerms && s.mb3]} />
      {isReady && hasTerms ? <TermsAndConditions payButtonTextSelector={payTextKey} /> : null}
      <InStorePayButton
        loading={loading}
        disabled={hasError}
        payButtonTextSelector={payTextKey}
        style={s.mt3}
      />
      {isReady && isIOS && !isOnPhone ? <InStoreAddCardToPhone /> : null}
    </>
  );
};
