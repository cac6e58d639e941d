/*
 * Places the merchant's logo over the hero, in one of two forms. Shop id 0 in Great Britain gets
 * the bare image, and other combinations get a small white box with the shared store logo.
 */
import { Dimensions, StyleSheet, View } from 'react-native';

import { getCountryCode } from '#/core/requests/context';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { s, sizes } from '#/core/styles/tachyons';
import { CachedImage } from '#/platform/views/cachedImage';

interface Props {
  offerMerchantShopId: number;
  offerMerchantLogoUrl: string;
  offerMerchantName: string;
}

const { width } = Dimensions.get('window');

/**
 * Offsets scale with the window: at a width of 390 the plain logo is about 86.7 by 42.5, and the
 * box starts about 103.2 minus `sizes.f6` from the top.
 */
const styles = StyleSheet.create({
  boxed: { top: ((width / 2.25) * 1.1904) / 2 - sizes.f6, left: sizes.f6 },
  plain: { left: 16, bottom: '40%', width: width / 4.5, height: 0.49 * (width / 4.5) },
});

export const OfferMerchantLogo = ({
  offerMerchantShopId,
  offerMerchantLogoUrl: uri,
  offerMerchantName: name,
}: Props) =>
  offerMerchantShopId === 0 && getCountryCode() === 'GB' ? (
    <CachedImage
      source={{ uri }}
      accessibilityLabel={name}
      resizeMode="contain"
      style={[s.absolute, styles.plain]}
    />
  ) : (
    <View style={[s.absolute, s.bg_white, s.br3, s.of_hidden, styles.boxed]}>
      <LMStoreLogo
        imageUri={uri}
        storeName={name}
        displayError={false}
        size={0.8 * sizes.h3}
        containerStyle={s.pa1}
      />
    </View>
  );
