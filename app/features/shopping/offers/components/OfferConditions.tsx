import { t } from '#/core/i18n/I18n';
import { formatNumberAsMoney } from '#/core/i18n/money';
import { ClockIcon } from '#/core/icons/ClockIcon';
import { ShopIcon } from '#/core/icons/ShopIcon';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAlertProps } from '#/core/sharedComponents/text/useAlertProps';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getTimeRemainingStringWithDate } from '../offerEnd';
import type { OfferSheetProps } from '../types';
import { BadgeIcon } from './BadgeIcon';
import { ConditionRow } from './ConditionRow';

const getOfferType = ({ offerInStore, offerOnline }: OfferSheetProps) => {
  if (offerInStore && offerOnline) return t('stores.affiliateOffers.offerType.inStoreAndOnline');
  if (offerInStore) return t('stores.affiliateOffers.offerType.inStore');
  return offerOnline ? t('stores.affiliateOffers.offerType.online') : 'N/A';
};

interface Props {
  offer: OfferSheetProps;
  onCopy: () => void;
  /** How the copying went. It takes the place of the code's label. */
  copyNotice?: string;
}

/** The offer's code, its end and its limits. */
export const OfferConditions = ({ offer, onCopy, copyNotice }: Props) => {
  const alertProps = useAlertProps(copyNotice);
  const country = useAppSelector(getCountryCode);
  const minPurchase = offer.offerMinPurchase ?? 0;
  return (
    <>
      {offer.offerCouponCode ? (
        <ConditionRow
          icon={<BadgeIcon size={15} />}
          button={
            <LMButton
              I18nId="stores.affiliateOffers.copy"
              type="primary-dark"
              small
              semiRounded
              onPress={onCopy}
              style={[s.ph3, s.ml2]}
            />
          }
        >
          <LMText {...alertProps} style={[s.f6, copyNotice ? s.b : s.gray50]}>
            {copyNotice ?? t('stores.affiliateOffers.discountCode')}
          </LMText>
          <LMText selectable style={[s.f5, s.b]}>
            {offer.offerCouponCode}
          </LMText>
        </ConditionRow>
      ) : null}
      <ConditionRow icon={<ClockIcon size={16} />}>
        <LMMarkupText style={s.f5}>
          {getTimeRemainingStringWithDate(offer.offerEndDate, getOfferType(offer))}
        </LMMarkupText>
      </ConditionRow>
      <ConditionRow icon={<ShopIcon size={16} />}>
        {minPurchase > 0 ? (
          <LMMarkupText style={s.f5}>
            {t('stores.affiliateOffers.minimumPurchase', {
              minPurchase: formatNumberAsMoney(minPurchase, country, true),
            })}
          </LMMarkupText>
        ) : null}
        <LMMarkupText style={s.f5}>{t('stores.affiliateOffers.offerLimitDisclaimer')}</LMMarkupText>
      </ConditionRow>
    </>
  );
};
