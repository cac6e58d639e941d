import { Keyboard } from 'react-native';

import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';

const open = (route: 'termsWebView' | 'privacyWebView') => () => {
  Keyboard.dismiss();
  NavigationService.navigate(route);
};

export const IdCheckConsent = ({
  openingId = 'idCheck.auCreditHeader.hardIdFooterDriverLicense1',
}: {
  openingId?: string;
}) => {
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
