import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { useActiveOrders } from '../../hooks';
import {
  getHasOverdueOrders,
  getNextDueInstallmentDetails,
  getPaymentSummaryTotalOwed,
} from '../../selectors';
import { daysUntil } from './daysUntil';
import { LogoTile, StoreLogo } from './StoreLogo';
import { summariseMerchants } from './summariseMerchants';

const NextPayment = () => {
  const isOverdue = useAppSelector(getHasOverdueOrders);
  const next = useAppSelector(getNextDueInstallmentDetails);
  if (isOverdue) {
    return <LMText I18nId="myLumora.orders.subHeadingOverdue" style={[s.f6, s.accessoryFire]} />;
  }
  // Without a date, all that is owed waits for its order to be ready.
  if (!next?.amount || !next.dueDate) return null;
  return (
    <LMMarkupText style={[s.f6, s.gray40]}>
      {t('myLumora.orders.subHeading', {
        nextPayment: formatMoney(next.amount),
        count: daysUntil(next.dueDate),
      })}
    </LMMarkupText>
  );
};

export const ActiveOrders = () => {
  const totalOwed = useAppSelector(getPaymentSummaryTotalOwed);
  const { shown, remainder } = summariseMerchants(useActiveOrders());
  return (
    <>
      <LMText style={[s.f5, s.b]}>
        {totalOwed ? t('myLumora.orders.heading', { totalOwed: formatMoney(totalOwed) }) : ' '}
      </LMText>
      <NextPayment />
      <View aria-hidden style={[s.flx_row, s.mt3, { gap: sizes.ma2 }]}>
        {shown.map(({ id, logoURL, numberOfOrders }) => (
          <StoreLogo key={id} logoURL={logoURL} numberOfOrders={numberOfOrders} />
        ))}
        {remainder > 0 ? (
          <LogoTile>
            <LMText style={[s.f5, s.b]}>{`+${remainder}`}</LMText>
          </LogoTile>
        ) : null}
      </View>
    </>
  );
};
