import type { ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { s } from '#/core/styles/tachyons';
import { InStorePromoBanner } from '#/features/account/creditLimit/promo/InStorePromoBanner';
import { FineDots } from '../FineDots';
import type { ApprovedOrder } from '../types';

const banner: ViewStyle = { height: 40, borderRadius: 12 };

export const DiscountBanner = ({ orderSummary }: Partial<Pick<ApprovedOrder, 'orderSummary'>>) => {
  const discount = orderSummary?.totalPromoDiscountAmount;
  if (!discount || !(Number(discount.amount) > 0)) return null;
  return (
    <>
      <FineDots style={s.mb3} />
      <InStorePromoBanner
        banner={t('POS.card.lumoraCard.paymentSuccess.promo', {
          promo: formatMoney(discount, Number.isInteger(Number(discount.amount))),
        })}
        containerStyle={[banner, s.mb3]}
      />
    </>
  );
};
