/*
 * Shows a consent sentence with links to the terms and the privacy policy inside it. The sentence
 * is pieced together from an opening text, which the caller may replace, and four fixed ones, so a
 * translation has to read well in this order.
 */
import { Keyboard } from 'react-native';

import { getRegistrationRedesignV1Enabled } from '../../../featureFlags/selectors';
import { t } from '../../../i18n/I18n';
import { NavigationService } from '../../../navigation/NavigationService';
import { InlineLink } from '../../../sharedComponents/text/InlineLink';
import { LMText } from '../../../sharedComponents/text/LMText';
import { useAppSelector } from '../../../state/hooks';
import { s } from '../../../styles/tachyons';

/**
 * Returns a handler, so calling it during render opens nothing; the keyboard closes and the route
 * opens on the press.
 */
const open = (route: 'termsWebView' | 'privacyWebView') => () => {
  Keyboard.dismiss();
  NavigationService.navigate(route);
};

export const IdCheckConsent = ({
  openingId = 'idCheck.auCreditHeader.hardIdFooterDriverLicense1',
}: {
  openingId?: string;
}) => {
  // With the flag off the second entry is false, which React Native skips in a style list.
  const words = [s.f7, useAppSelector(getRegistrationRedesignV1Enabled) && s.gray40];
  return (
    <LMText I18nId={openingId} style={[words, s.mv4]}>
      <InlineLink
        I18nId="idCheck.auCreditHeader.hardIdFooter2"
        onPress={open('termsWebView')}
        style={[words, s.b]}
      />
      {t('idCheck.auCreditHeader.hardIdFooter3')}
      <InlineLink
        I18nId="idCheck.auCreditHeader.hardIdFooter4"
        onPress={open('privacyWebView')}
        style={[words, s.b]}
      />
      {t('idCheck.auCreditHeader.hardIdFooter5')}
    </LMText>
  );
};
