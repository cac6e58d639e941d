import { View } from 'react-native';

import { t } from '../../../i18n/I18n';
import { LifeSaverIcon } from '../../../icons/LifeSaverIcon';
import { getHardshipHelpURL } from '../../../legal/legalAddresses';
import { openLinkingURL } from '../../../links/openUrl';
import { getCountryCode, getCurrentLocale } from '../../../requests/context';
import { StepPage } from '../../../sharedComponents/containers/StepPage';
import { InlineLink } from '../../../sharedComponents/text/InlineLink';
import { LMText } from '../../../sharedComponents/text/LMText';
import { s } from '../../../styles/tachyons';

const openHardshipHelp = () => {
  openLinkingURL({
    url: getHardshipHelpURL(getCountryCode(), getCurrentLocale() ?? undefined) ?? '',
  });
};

/** The dates of a monthly plan can never be moved. */
export const PaymentReschedulerConsumerLending = () => (
  <StepPage titleId="orders.paymentReschedulerConsumerLending.title">
    <LMText I18nId="orders.paymentReschedulerConsumerLending.body" style={s.f5} />
    <LMText
      I18nId="orders.paymentReschedulerConsumerLending.subheader"
      accessibilityRole="header"
      style={[s.f4, s.b, s.mt4, s.mb2]}
    />
    <View style={s.flx_row}>
      <LifeSaverIcon size={16} style={[s.mt1, s.mr2]} />
      <LMText I18nId="orders.paymentReschedulerConsumerLending.warning" style={[s.flx_i, s.f5]}>
        <InlineLink
          I18nId="orders.paymentReschedulerConsumerLending.warningLink"
          onPress={openHardshipHelp}
          style={s.b}
        />
        {t('orders.paymentReschedulerConsumerLending.warning2')}
      </LMText>
    </View>
  </StepPage>
);
