import { View } from 'react-native';

import { getCountryCode } from '../../../consumer/selectors';
import {
  getCreditLimitToShow,
  getIsFetching as getIsFetchingLimit,
} from '../../../creditLimit/selectors';
import { formatMoney } from '../../../i18n/money';
import { NavigationService } from '../../../navigation/NavigationService';
import { LMInfoButton } from '../../../sharedComponents/buttons/LMInfoButton';
import { LMText } from '../../../sharedComponents/text/LMText';
import { useAppSelector } from '../../../state/hooks';
import { s } from '../../../styles/tachyons';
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
