/*
 * Lists the legal documents as rows under a header. A press navigates by route name through
 * NavigationService, so the screen needs no navigation prop and keeps no state. Rows take a
 * translation key, while the header is given text that is already translated.
 */
import { ScrollView } from 'react-native';

import { t } from '../../i18n/I18n';
import { NextArrowIcon } from '../../icons/NextArrowIcon';
import { NavigationService } from '../../navigation/NavigationService';
import { LMHeader } from '../../sharedComponents/text/LMHeader';
import { LMSeparator } from '../../sharedComponents/text/LMSeparator';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';
import { DocumentRow } from '../components/DocumentRow';

/**
 * Made once when the module loads and shared by both rows, which works because React elements are
 * immutable.
 */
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
