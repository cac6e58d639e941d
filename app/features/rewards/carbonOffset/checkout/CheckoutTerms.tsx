import { memo } from 'react';

import { I18n, t } from '#/core/i18n/I18n';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getPrivacyPolicyURL } from '#/features/account/legal/legalAddresses';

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
