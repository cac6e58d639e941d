/*
 * Shows the store's in-store offer as a pressable tile with picture, teaser and button. It logs
 * one event when seen and another when pressed, both with the same merchant details, and the press
 * then passes the store to the shared offer handler.
 */
import { useEffect } from 'react';
import { TouchableOpacity, View, type ViewStyle } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getInAppBrowserEnabled } from '#/core/featureFlags/selectors';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { handleOfferPress } from '#/features/shopping/offers/handleOfferPress';
import type { StoreRecord } from '#/features/shopping/stores/types';

interface Props {
  store: StoreRecord;
  fullAddress?: string;
}

const shadow: ViewStyle = { boxShadow: '-2px 4px 14px rgba(23, 23, 23, 0.15)' };
const picture: ViewStyle = { width: 52, height: 52 };

export const MerchantOfferTile = ({ store, fullAddress }: Props) => {
  const inAppBrowserEnabled = useAppSelector(getInAppBrowserEnabled);
  const { name: merchantName, merchantId: merchantID } = store;

  // Runs on mount and again when one of the three values changes. If the tile appears before the
  // main location is known, it logs once with an undefined address and a second time when the
  // address arrives. Depending on the separate values and not on the store object avoids further
  // events when only that object is replaced.
  useEffect(() => {
    amplitudeClient.logEventWithProps(analyticsEventNames.VIEWED_IN_STORE_MERCHANT_OFFER_TILE, {
      merchantName,
      merchantID,
      fullAddress,
    });
  }, [merchantName, merchantID, fullAddress]);

  // The event is logged before the offer opens. The handler also receives a label for where the
  // press came from and the flag for the in-app browser.
  const onMerchantOfferTilePressed = () => {
    amplitudeClient.logEventWithProps(analyticsEventNames.CLICKED_IN_STORE_MERCHANT_OFFER_TILE, {
      merchantName,
      merchantID,
      fullAddress,
    });
    handleOfferPress(store, 'In-store merchant', inAppBrowserEnabled);
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onMerchantOfferTilePressed}
      style={[s.flx_row, s.aic, s.bg_white, s.br3, s.mh3, s.mt3, s.pa2, s.pr3, shadow]}
    >
      <LMLoadingImage
        containerStyle={[s.br3, s.of_hidden, picture]}
        resizeMode="contain"
        source={{ uri: store.mainImage }}
        style={[s.w_100, s.h_100]}
      />
      <View style={[s.flx_i, s.mh3]}>
        <LMText ellipsizeMode="tail" numberOfLines={1} style={s.b}>
          {store.offerTeaser}
        </LMText>
      </View>
      <LMButton
        I18nId="POS.card.inStore.merchant.offerTileCTA"
        semiRounded
        small
        testID="offerTileCTA"
        type="primary-dark"
      />
    </TouchableOpacity>
  );
};
