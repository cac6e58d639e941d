import { CURRENCY_CODE_BY_COUNTRY_CODE } from '#/core/constants/currencies';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { useAppSelector } from '#/core/state/hooks';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { Line, Section, type SectionProps } from './Section';

export const RenderRetroOriginalAmount = ({ order, divider }: SectionProps) => {
  const currency = CURRENCY_CODE_BY_COUNTRY_CODE[useAppSelector(getCountryCode)];
  const nothing = { amount: 0, currency };
  return (
    <Section divider={divider} titleId="orders.orderDetails.originalOrderAmountTitle">
      <Line>
        {t('orders.orderDetails.originalOrderAmountDetails', {
          originalOrderAmount: formatMoney(order.lmMoneyTransaction?.amount ?? nothing),
          currentOrderAmount: formatMoney(order.orderAmount ?? nothing),
        })}
      </Line>
    </Section>
  );
};

export const RenderLocation = ({ order: { merchantInfo }, divider }: SectionProps) => {
  const place = [merchantInfo?.suburb, merchantInfo?.state].filter(Boolean).join(', ');
  return place ? (
    <Section divider={divider} titleId="orders.orderDetails.locationTitle">
      <Line>{place}</Line>
    </Section>
  ) : null;
};
