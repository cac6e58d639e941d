import { t } from '#/core/i18n/I18n';
import { formatAmount, getCurrencySymbol } from '#/core/i18n/money';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { useKestro } from '#/core/requests/kestro/useKestro';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getLoyaltyV2TotalOffersRedeemed } from '../selectors';

interface Props {
  hasActivatedOffers: boolean;
  hasPastOffers: boolean;
}

const OWN_OFFERS = { nuvra: true };

/** What the member has saved, or how to begin. */
export const LoyaltyTotalOfferDiscount = ({ hasActivatedOffers, hasPastOffers }: Props) => {
  const isOn = useAppSelector(getLoyaltyV2TotalOffersRedeemed);
  const country = useAppSelector(getCountryCode);
  const call = isOn && hasPastOffers ? mobileApiProxyClient.getTotalOfferDiscountRedeemed : null;
  const { data, error, mutate } = useKestro(call, [], OWN_OFFERS);

  if (error) {
    return (
      <LMDefaultErrorCard
        errorMessage={t('loyaltyV2.activeOffersScreen.errorText')}
        buttonText={t('loyaltyV2.activeOffersScreen.errorButtonText')}
        onPress={() => void mutate()}
      />
    );
  }
  if (!hasActivatedOffers && !hasPastOffers) {
    return (
      <LMText
        I18nId="loyaltyV2.activeOffersScreen.emptyActiveOffersMessage"
        style={[s.f3, s.ph3, s.mt3]}
      />
    );
  }
  const amount = Number(data?.data.totalDiscount.amount);
  if (!(amount > 0)) return null;
  return (
    <LMMarkupText style={[s.ph3, hasActivatedOffers ? [s.f5, s.mb2] : [s.f3, s.mt3]]}>
      {t('loyaltyV2.activeOffersScreen.subTitle', {
        currency: getCurrencySymbol(country),
        amount: formatAmount(amount),
        breakLine: hasActivatedOffers ? ' ' : '\n',
      })}
    </LMMarkupText>
  );
};
