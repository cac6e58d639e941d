import { View } from 'react-native';

import {
  getIsFlexRedesignEnabled,
  getOtbLimitTransparencyEnabled,
} from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getShowInternalHardship } from '#/features/account/consumer/selectors';
import { getPaymentSummary, getPaymentSummaryTotalOwed } from '../../selectors';
import { getHasPendingPayments, getIsLoadingWhatIsOwed } from '../selectors';
import { AvailableToSpendRow } from './AvailableToSpendRow';

const PERIODS = [15, 30, 60];

const PaymentsPeriodSummary = ({ period }: { period: number }) => {
  const total = useAppSelector(getPaymentSummary)[period]?.total;
  const isFetching = useAppSelector(getIsLoadingWhatIsOwed);
  const colour = period === PERIODS[0] ? s.black : s.gray40;
  return (
    <View style={[s.flx_i, s.aifs]}>
      <LMText loading={isFetching} style={[s.f5, s.b, s.minw3, colour]} testID={`dueIn${period}`}>
        {formatMoney(total ?? {})}
      </LMText>
      <LMText
        semibold
        I18nId="orders.ordersManagement.dueIn"
        interpolationValues={{ period: String(period) }}
        style={[s.f7, s.pr2, colour]}
      />
    </View>
  );
};

/** What is owed in all, and how soon. */
export const PaymentsDueHeader = () => {
  const totalOwed = useAppSelector(getPaymentSummaryTotalOwed);
  const isFetching = useAppSelector(getIsLoadingWhatIsOwed);
  const hasPending = useAppSelector(getHasPendingPayments);
  const hasArrangement = useAppSelector(getShowInternalHardship);
  const showsLimit = useAppSelector(
    state => getOtbLimitTransparencyEnabled(state) && !getIsFlexRedesignEnabled(state),
  );
  return (
    <View style={[s.aifs, s.mt2]}>
      <LMText loading={isFetching} style={[s.f1, s.b, s.minw4]} testID="totalOwed">
        {formatMoney(totalOwed ?? {})}
      </LMText>
      <LMText I18nId="orders.ordersManagement.totalOwing" style={[s.f6, s.gray40]}>
        {hasPending ? t('orders.ordersManagement.inclPending') : null}
      </LMText>
      {showsLimit ? <AvailableToSpendRow /> : null}
      {hasArrangement ? null : (
        <>
          <LMDottedLine dotColor={palette.gray} style={[s.mv3, { height: 2 }]} />
          <View style={[s.flx_row, s.ass]}>
            {PERIODS.map(period => (
              <PaymentsPeriodSummary key={period} period={period} />
            ))}
          </View>
        </>
      )}
    </View>
  );
};
