import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import type { LoyaltyOffer } from '../types';

const TAGS_STYLES = {
  a: {
    color: palette.secondary,
    fontSize: sizes.f8 + 1,
    textDecorationLine: 'underline',
    textDecorationColor: palette.secondary,
  },
} as const;

const OUTSIDE = { forceExternalBrowser: true };

export const LoyaltyOfferTermsAndConditions = ({ offer }: { offer: LoyaltyOffer }) => (
  <LMHtmlText
    html={offer.termsAndConditions ?? ''}
    fontSize={sizes.f8}
    lineHeight={s.lh_f8}
    color={palette.gray60}
    tagsStyles={TAGS_STYLES}
    openLinkingURLProps={OUTSIDE}
  />
);
