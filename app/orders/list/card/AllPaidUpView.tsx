import { View } from 'react-native';

import { amplitudeClient } from '../../../analytics/facade';
import { CURRENCY_CODE_BY_COUNTRY_CODE } from '../../../constants/currencies';
import { getCountryCode } from '../../../consumer/selectors';
import { formatMoney } from '../../../i18n/money';
import { AllPaid } from '../../../icons/AllPaid';
import { AllPaidUp } from '../../../icons/AllPaidUp';
import { NavigationService } from '../../../navigation/NavigationService';
import { getCurrentLocale } from '../../../requests/context';
import { LMButton } from '../../../sharedComponents/buttons/LMButton';
import { LMText } from '../../../sharedComponents/text/LMText';
import { useAppSelector } from '../../../state/hooks';
import { s } from '../../../styles/tachyons';

const WORDLESS_LOCALES = ['fr-CA', 'fr-FR', 'es-ES', 'it-IT'];

const shopNow = () => {
  amplitudeClient.logEvent('Orders Card - Shop Now - Clicked');
  NavigationService.navigate('stores');
};

export const AllPaidUpView = () => {
  const currency = CURRENCY_CODE_BY_COUNTRY_CODE[useAppSelector(getCountryCode)];
  const Picture = WORDLESS_LOCALES.includes(getCurrentLocale() ?? '') ? AllPaid : AllPaidUp;
  return (
    <View style={[s.flx_row, s.aic]}>
      <View style={[s.flx_i, s.aifs, s.mr2]}>
        <LMText
          I18nId="myLumora.orders.noActiveOrders.heading"
          interpolationValues={{ totalOwed: formatMoney({ amount: 0, currency }) }}
          style={[s.f5, s.b]}
        />
        <LMText I18nId="myLumora.orders.noActiveOrders.subHeading" style={[s.f6, s.gray40]} />
        <LMButton
          small
          semiRounded
          I18nId="myLumora.orders.noActiveOrders.cta"
          onPress={shopNow}
          style={s.mt3}
          testID="shopNow"
        />
      </View>
      <Picture style={{ width: 104 }} testID="allPaidImage" />
    </View>
  );
};
