import { ScrollView } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { NextArrowIcon } from '#/core/icons/NextArrowIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { DocumentRow } from '../components/DocumentRow';

const arrow = <NextArrowIcon color={palette.gray60} />;

export const LegalScreen = () => (
  <ScrollView style={[s.flx_i, s.bg_white]} contentContainerStyle={s.ph3}>
    <LMHeader style={s.mb3}>{t('consumer.legal.header')}</LMHeader>
    <DocumentRow
      labelId="consumer.legal.termsAndConditions"
      icon={arrow}
      onPress={() => NavigationService.navigate('termsWebView')}
    />
    <LMSeparator />
    <DocumentRow
      labelId="consumer.legal.privacyPolicy"
      icon={arrow}
      onPress={() => NavigationService.navigate('cookiesPolicy')}
    />
    <LMSeparator />
  </ScrollView>
);
