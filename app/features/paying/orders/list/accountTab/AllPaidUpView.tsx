import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { CURRENCY_CODE_BY_COUNTRY_CODE } from '#/core/constants/currencies';
import { formatMoney } from '#/core/i18n/money';
import { AllPaid } from '#/core/icons/AllPaid';
import { AllPaidUp } from '#/core/icons/AllPaidUp';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getCurrentLocale } from '#/core/requests/context';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';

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
