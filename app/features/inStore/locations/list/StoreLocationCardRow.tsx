import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';
import type { LocationRecord, LocationStore } from '../types';

interface Props {
  store: Partial<LocationStore>;
  selected: boolean;
  isLumoraCardEnabled: boolean;
  setSelectedLocation: (location: LocationRecord) => void;
}

const storeLocationRowHeightMultiplier = 1.85;

const styles = StyleSheet.create({
  rounded: { borderRadius: 12 },
  row: { minHeight: storeLocationRowHeightMultiplier * sizes.h2, padding: 6 },
  logo: { width: sizes.h3, height: sizes.h3 },
  shrinking: { flexShrink: 1 },
  whole: { flexShrink: 0 },
});

export const StoreLocationCardRow = memo(function StoreLocationCardRow({
  store: { name, logo, merchantId, location },
  selected,
  isLumoraCardEnabled,
  setSelectedLocation,
}: Props) {
  if (!location) return <View />;
  const { fullAddress, distanceToUser } = location;

  const pay = () => {
    amplitudeClient.logEventWithProps(analyticsEventNames.PAY_IN_STORE_SHOP_CLICK, {
      merchantName: name,
      merchantID: merchantId,
      fullAddress,
    });
    NavigationService.navigate('lumoraCardInStoreCheckout');
  };

  return (
    <View style={[s.ma2, s.ba, styles.rounded, selected ? s.b__primary : s.b__transparent]}>
      <View
        style={[s.flx_row, s.aic, s.ba, styles.rounded, selected ? s.b__black : s.b__transparent]}
        testID={selected ? 'storeLocationRowSelected' : 'storeLocationRow'}
      >
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => setSelectedLocation(location)}
          style={[s.flx_i, s.flx_row, s.aic, styles.row]}
        >
          <View aria-hidden style={[s.bg_gray96, styles.rounded, styles.logo]}>
            <LMStoreLogo
              containerStyle={s.pa2}
              displayError={false}
              imageUri={logo}
              size={sizes.h3}
              storeName={name}
            />
          </View>
          <View style={[s.flx_i, s.ml3]}>
            <View style={[s.flx_row, s.aic]}>
              <LMText numberOfLines={1} style={[s.f6, s.b, styles.shrinking]}>
                {name}
              </LMText>
              {distanceToUser ? (
                <LMText style={[s.f7, s.gray60, styles.whole]}>{`  ${distanceToUser}`}</LMText>
              ) : null}
            </View>
            <LMText numberOfLines={2} style={s.f7}>
              {fullAddress}
            </LMText>
          </View>
        </TouchableOpacity>
        {isLumoraCardEnabled ? (
          <LMButton
            semiRounded
            small
            I18nId="locations.storeLocationCardRow.payInStore"
            onPress={pay}
            style={[s.mr2, styles.rounded]}
            textStyle={[s.normal, s.ff_demibold]}
            type="primary-dark"
          />
        ) : null}
      </View>
    </View>
  );
});
