import { View } from 'react-native';

import { formatMoney } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMInfoButton } from '#/core/sharedComponents/buttons/LMInfoButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import {
  getCreditLimitToShow,
  getIsFetching as getIsFetchingLimit,
} from '#/features/account/creditLimit/selectors';
import { getIsFetching } from '../../selectors';

export const AvailableToSpendRow = () => {
  const limit = useAppSelector(getCreditLimitToShow);
  const isFetching = useAppSelector(state => getIsFetchingLimit(state) || getIsFetching(state));
  const label =
    useAppSelector(getCountryCode) === 'US'
      ? 'orders.orderHeader.limitTransparency.title-US'
      : 'orders.orderHeader.limitTransparency.title';
  return (
    <View style={[s.flx_row, s.flx_wrap, s.aic, s.ass, s.mt1]}>
      <LMText I18nId={label} style={[s.f6, s.gray40]}>
        {' : '}
      </LMText>
      <LMText loading={isFetching} style={[s.f6, s.b]}>
        {`${formatMoney(limit)} `}
      </LMText>
      <LMInfoButton
        size={16}
        onPress={() => NavigationService.navigate('creditLimitDisclaimer', { amount: limit })}
      />
    </View>
  );
};
