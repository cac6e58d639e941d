import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { formatMoney, type MoneyText } from '#/core/i18n/money';
import { CashbackIcon } from '#/core/icons/CashbackIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { softShadow } from '#/core/styles/softShadow';
import { s } from '#/core/styles/tachyons';

interface Props {
  balance?: MoneyText;
  loading: boolean;
  style?: StyleProp<ViewStyle>;
  /** Where it stands, for analytics. */
  context: string;
}

/** The earnings at a glance, and the way to the wallet. */
export const CashbackBalance = ({ balance, loading, style, context }: Props) => {
  const amount = balance?.amount;
  const openWallet = () => {
    const logParams = { context, currentBalance: amount };
    amplitudeClient.logEventWithProps(analyticsEventNames.CASHBACK_BALANCE_CLICK, logParams);
    NavigationService.navigate('cashbackWallet', { logParams });
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={loading || !amount}
      onPress={openWallet}
      style={[s.flx_row, s.aic, s.bg_white, s.br4, s.pa3, softShadow, style]}
      testID="cashbackBalance"
    >
      <LMHorizontalLoader loading={loading} style={s.br3}>
        <CashbackIcon size={40} style={s.br3} />
      </LMHorizontalLoader>
      <View style={[s.flx_i, s.aifs, s.mh2]}>
        <LMText I18nId="cashback.balance.title" loading={loading} numberOfLines={1} style={s.f7} />
        <LMText adjustsFontSizeToFit loading={loading} numberOfLines={1} style={[s.f6, s.b]}>
          {balance
            ? `${formatMoney(balance)} ${t('cashback.balance.formattedBalance')}`
            : t('cashback.balance.unavailable')}
        </LMText>
      </View>
      {loading || balance ? (
        <LMButton
          I18nId="cashback.balance.viewBtn"
          disabled={loading}
          semiRounded
          small
          type="primary-dark"
        />
      ) : null}
    </TouchableOpacity>
  );
};
