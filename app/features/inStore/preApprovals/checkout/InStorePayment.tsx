import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { ActivePromoBanner } from '#/features/account/creditLimit/promo/ActivePromoBanner';
import { PreApprovalCardInfo } from './PreApprovalCardInfo';

const openPromoWallet = () => NavigationService.navigate('promoWallet', { backTitle: '' });

/** What pays the instalments, and what lowers them. */
export const InStorePayment = ({ loading }: { loading: boolean }) => {
  const isGB = useAppSelector(getCountryCode) === 'GB';
  return (
    <>
      <PreApprovalCardInfo
        loading={loading}
        isPosting={loading}
        paymentListRouteName="lumoraCardPaymentList"
        style={s.mt3}
      />
      {loading ? null : <ActivePromoBanner onPress={openPromoWallet} style={s.mt3} />}
      {!loading && isGB ? (
        <LMText
          I18nId="POS.card.lumoraCard.checkout.explanation"
          interpolationValues={{ repayment: t('repayment') }}
          style={[s.f7, s.copyGray, s.mt3]}
        />
      ) : null}
    </>
  );
};
