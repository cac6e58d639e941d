import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SmallPrint } from '#/core/sharedComponents/text/SmallPrint';
import { s } from '#/core/styles/tachyons';

const openHowItWorks = () =>
  NavigationService.navigate('lumoraCardHowItWorks', { logParams: { context: 'in-store' } });

export const HowItWorksLink = ({ appName }: { appName: string }) => (
  <View style={s.pa3}>
    <SmallPrint
      html={t('POS.card.inStore.hiwText', {
        appName,
        repayment: t('repayment'),
        authorise: t('authorise'),
        hiwLink: '#',
      })}
      onLinkPress={openHowItWorks}
      testID="howItWorksLink"
    />
  </View>
);
