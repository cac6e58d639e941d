import { memo } from 'react';

import { t } from '../../i18n/I18n';
import { LMHtmlText } from '../../sharedComponents/text/LMHtmlText';
import { palette } from '../../styles/palette';
import { s, sizes } from '../../styles/tachyons';

const link = {
  a: { color: palette.darkGray, fontSize: sizes.f8 + 1, fontWeight: 'bold' },
} as const;

/** Not parsed again with every digit that is typed. */
export const CheckoutTerms = memo(function CheckoutTerms() {
  return (
    <LMHtmlText
      color={palette.darkGray}
      containerStyle={s.tc}
      fontSize={sizes.f8}
      html={t('carbonOffset.patchCheckout.terms')}
      lineHeight={s.lh_f8}
      tagsStyles={link}
    />
  );
});
