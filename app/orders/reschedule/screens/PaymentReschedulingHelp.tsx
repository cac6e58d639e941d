import { View } from 'react-native';

import { settings } from '../../../config/settings';
import { t } from '../../../i18n/I18n';
import { LMWebView } from '../../../inAppBrowser/LMWebView';
import { s } from '../../../styles/tachyons';

/** As a `modal` it covers its parent. */
export const PaymentReschedulingHelp = ({ modal = false }: { modal?: boolean }) => (
  <View style={[modal ? s.absolute_fill : s.flx_i, s.bg_white]}>
    <LMWebView
      hideBack
      showClose
      options={[
        {
          name: t('orders.paymentRescheduleContainer.faq'),
          url: `${settings.siteHosts.lumoraHelp}/`,
        },
      ]}
    />
  </View>
);
