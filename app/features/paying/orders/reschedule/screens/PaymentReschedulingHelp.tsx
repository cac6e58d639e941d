import { View } from 'react-native';

import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { LMWebView } from '#/features/shopping/inAppBrowser/LMWebView';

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
