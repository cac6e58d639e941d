import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LifeSaverIcon } from '#/core/icons/LifeSaverIcon';
import { getCountryCode, getCurrentLocale } from '#/core/requests/context';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { getHardshipHelpURL } from '#/features/account/legal/legalAddresses';
import { openLinkingURL } from '#/features/service/links/openUrl';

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
