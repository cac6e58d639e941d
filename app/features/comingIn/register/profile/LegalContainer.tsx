import type { StyleProp, TextStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getCreditCheckAgreementEnabled } from '#/core/featureFlags/selectors';
import { I18n } from '#/core/i18n/I18n';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { styleLegalBlurb } from '#/features/account/legal/components/styleLegalBlurb';
import { getLegalBlurb } from '#/features/account/legal/getLegalBlurb';
import { getCRPEnabled } from '../selectors';

const styler = styleLegalBlurb(s.secondary, route =>
  amplitudeClient.logEventWithProps('Blue link - Legal - Clicked', { route }),
);

/** The paragraph by which the terms are accepted, under both profile forms. */
export const LegalContainer = ({ customStyle }: { customStyle?: StyleProp<TextStyle> }) => {
  const country = useAppSelector(getCountryCode);
  const crpEnabled = useAppSelector(getCRPEnabled);
  const hasCreditCheck = useAppSelector(getCreditCheckAgreementEnabled);
  return (
    <LMText style={customStyle}>
      {getLegalBlurb(styler, country, I18n.currentLocale(), crpEnabled, hasCreditCheck)}
    </LMText>
  );
};
