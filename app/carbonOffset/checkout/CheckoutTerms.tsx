import { memo } from 'react';

import { getCountryCode } from '../../consumer/selectors';
import { I18n, t } from '../../i18n/I18n';
import { getPrivacyPolicyURL } from '../../legal/legalAddresses';
import { LMHtmlText } from '../../sharedComponents/text/LMHtmlText';
import { useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s, sizes } from '../../styles/tachyons';

const link = {
  a: { color: palette.darkGray, fontSize: sizes.f8 + 1, fontWeight: 'bold' },
} as const;

/** Not parsed again with every digit that is typed. */
export const CheckoutTerms = memo(function CheckoutTerms() {
  const privacyUrl = getPrivacyPolicyURL(useAppSelector(getCountryCode), I18n.currentLocale());
  return (
    <LMHtmlText
      color={palette.darkGray}
      containerStyle={s.tc}
      fontSize={sizes.f8}
      html={t('carbonOffset.patchCheckout.terms', { privacyUrl })}
      lineHeight={s.lh_f8}
      tagsStyles={link}
    />
  );
});
