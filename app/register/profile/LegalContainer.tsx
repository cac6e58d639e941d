/*
 * Renders the legal paragraph for the consumer's country, the current locale and two switches from
 * the store. getLegalBlurb puts the text together, and styler gives it its link style and logs the
 * route of a link.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { amplitudeClient } from '../../analytics/facade';
import { getCountryCode } from '../../consumer/selectors';
import { getCreditCheckAgreementEnabled } from '../../featureFlags/selectors';
import { I18n } from '../../i18n/I18n';
import { styleLegalBlurb } from '../../legal/components/styleLegalBlurb';
import { getLegalBlurb } from '../../legal/getLegalBlurb';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { getCRPEnabled } from '../selectors';

/**
 * Built once when the module loads, which works because it needs neither props nor store values.
 */
const styler = styleLegalBlurb(s.secondary, route =>
  amplitudeClient.logEventWithProps('Blue link - Legal - Clicked', { route }),
);

/** The paragraph by which the terms are accepted, under both profile forms. */
export const LegalContainer = ({ customStyle }: { customStyle?: StyleProp<TextStyle> }) => {
  // This and the next two values re-render the paragraph when they change in the store; the locale
  // is simply read again at each render.
  const country = useAppSelector(getCountryCode);
  const crpEnabled = useAppSelector(getCRPEnabled);
  const hasCreditCheck = useAppSelector(getCreditCheckAgreementEnabled);
  return (
    <LMText style={customStyle}>
      {getLegalBlurb(styler, country, I18n.currentLocale(), crpEnabled, hasCreditCheck)}
    </LMText>
  );
};
