import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { s } from '#/core/styles/tachyons';
import { LegalNote } from '../../howItWorks/LegalNote';

const openHowItWorks = () =>
  NavigationService.navigate('lumoraCardHowItWorks', { logParams: { context: 'in-store' } });

export const HowItWorksLink = ({ appName }: { appName: string }) => (
  <View style={s.pa3}>
    <LegalNote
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
