import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getOffers } from '../offers/selectors';
import { openOfferStore } from '../offerSheets/openOfferStore';
import { getAffiliateOffersEnabled, getLoyaltyV2FeaturedOffersEnabled } from '../selectors';
import type { LoyaltyOffer } from '../types';

interface Props {
  stackableOffers: readonly LoyaltyOffer[];
  merchantName: string;
  containerStyle?: StyleProp<ViewStyle>;
}

const LOGO = 32;

/** The text's blanks beside its tags are meant to count once, and its line break has no room beside the logos. */
const describe = (offerCount: number, merchantName: string) =>
  t('loyaltyV2.stackableOffersSection.description', {
    offerCount,
    merchantName,
    appName: settings.appName,
  })
    .replace(/\s*<br>\s*/g, ' ')
    .replace(/\s*<b>\s*/g, ' <b>')
    .replace(/\s+<\/b>/g, '</b>');

const TwoLogos = ({ offer }: { offer: LoyaltyOffer }) => (
  <View aria-hidden style={styles.logos}>
    {[styles.behind, styles.inFront].map((place, index) => (
      <View key={index} style={[s.absolute, s.bg_white, s.aic, s.jcc, styles.tile, place]}>
        <LMStoreLogo
          imageUri={offer.merchantShopLogoUrl}
          storeName={offer.merchantName}
          size={LOGO}
          displayError={false}
        />
      </View>
    ))}
  </View>
);

/** Says that a merchant's offers can be combined, and leads to its shop. */
export const StackableOffersSection = ({
  stackableOffers,
  merchantName,
  containerStyle,
}: Props) => {
  const areOffersOn = useAppSelector(getLoyaltyV2FeaturedOffersEnabled);
  const areDiscountsOn = useAppSelector(getAffiliateOffersEnabled);
  const { errorMessage } = useAppSelector(getOffers);
  const first = stackableOffers.at(0);
  if (!areOffersOn || !areDiscountsOn || errorMessage || !first) return null;
  return (
    <View style={[s.flx_row, s.aic, s.bg_gray96, s.ph3, s.pv3, styles.row, containerStyle]}>
      {first.merchantShopLogoUrl ? <TwoLogos offer={first} /> : null}
      <LMMarkupText style={[s.f6, s.flx_i]}>
        {describe(stackableOffers.length, merchantName)}
      </LMMarkupText>
      <LMButton
        small
        semiRounded
        type="primary-dark"
        I18nId="loyaltyV2.stackableOffersSection.cta"
        accessibilityLabel={`${t('loyaltyV2.stackableOffersSection.cta')}, ${merchantName}`}
        onPress={() => openOfferStore(first)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { columnGap: 12 },
  logos: { width: 56, height: 56 },
  tile: {
    width: 44,
    height: 44,
    borderRadius: 12,
    boxShadow: '0 2px 8px rgba(23, 23, 23, 0.12)',
  },
  behind: { top: 0, left: 0 },
  inFront: { bottom: 0, right: 0 },
});
