import { useEffect } from 'react';
import { View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { CashbackWalletIcon } from '#/core/icons/CashbackWalletIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCanRedeem, getCashbackBalances, getNextGoalBalance } from '../selectors';

interface Props {
  isLoading: boolean;
  context?: string;
}

interface RowProps {
  isLoading: boolean;
  labelId: string;
  value: string;
  testID: string;
}

const Row = ({ isLoading, labelId, value, testID }: RowProps) => (
  <View style={[s.flx_row, s.jcsb, s.aic, s.mt3]} testID={testID}>
    <LMText I18nId={labelId} loading={isLoading} numberOfLines={1} style={[s.f6, s.gray50]} />
    <LMText loading={isLoading} numberOfLines={1} style={[s.f6, s.b]}>
      {value}
    </LMText>
  </View>
);

/** What has been earned, what can be redeemed and how far the next goal is. */
export const CashbackRedeemBalance = ({ isLoading, context }: Props) => {
  const { currentBalance, lifetimeBalance } = useAppSelector(getCashbackBalances);
  const goal = useAppSelector(getNextGoalBalance);
  const canRedeem = useAppSelector(getCanRedeem);
  const amount = currentBalance?.amount;

  useEffect(() => {
    if (canRedeem) {
      amplitudeClient.logEventWithProps(analyticsEventNames.CASHBACK_REDEEM_BUTTON_VIEWED, {
        context,
        currentBalance: amount,
      });
    }
  }, [amount, canRedeem, context]);

  const openSheet = () => {
    const logParams = { context, currentBalance: amount };
    amplitudeClient.logEventWithProps(
      analyticsEventNames.CASHBACK_REDEEM_BUTTON_CLICKED,
      logParams,
    );
    NavigationService.navigate('cashbackRedeemBottomSheet', { logParams });
  };

  const renderWayOn = () => {
    if (isLoading) return <View />;
    if (!canRedeem) return <CashbackWalletIcon />;
    return (
      <LMButton
        I18nId="cashback.redeem.btn"
        onPress={openSheet}
        semiRounded
        small
        testID="redeemBtn"
        type="primary-dark"
      />
    );
  };
  return (
    <View style={s.pa3}>
      <View style={[s.flx_row, s.jcsb, s.aic, s.mb3]}>
        <View style={s.aifs}>
          <LMText loading={isLoading} numberOfLines={1} style={[s.f1, s.b]} testID="currentBalance">
            {currentBalance ? formatMoney(currentBalance) : ''}
          </LMText>
          <LMText
            I18nId="cashback.redeem.title"
            loading={isLoading}
            numberOfLines={1}
            style={[s.f6, s.gray50]}
          />
        </View>
        {renderWayOn()}
      </View>
      <LMSeparator />
      {isLoading || goal ? (
        <Row
          isLoading={isLoading}
          labelId={`cashback.redeem.${goal && canRedeem ? 'nextGoal' : 'goal'}`}
          testID="nextGoalRow"
          value={goal ? `${t('cashback.redeem.goalPrefix')} ${formatMoney(goal)}` : ''}
        />
      ) : null}
      <Row
        isLoading={isLoading}
        labelId="cashback.redeem.lifetimeCashback"
        testID="lifetimeRow"
        value={lifetimeBalance ? formatMoney(lifetimeBalance) : ''}
      />
    </View>
  );
};
