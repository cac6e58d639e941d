import { memo } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { ChevronIconThinDown } from '#/core/icons/ChevronIconThinDown';
import { MapMarkerIconFulfilled } from '#/core/icons/MapMarkerIconFulfilled';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import { getFormattedAddress } from '#/features/account/consumer/selectors';
import { getChosenPlace, getLocationFallbackUsed } from '#/features/inStore/locations/selectors';

interface Props {
  loading: boolean;
  style?: StyleProp<ViewStyle>;
}

const getPlace = (state: RootState) =>
  getChosenPlace(state)?.description ||
  (getLocationFallbackUsed(state)
    ? getFormattedAddress(state)
    : t('POS.card.inStore.location.currentLocation'));

export const LumoraCardUserLocation = memo(function LumoraCardUserLocation({
  loading,
  style,
}: Props) {
  const place = useAppSelector(getPlace);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => NavigationService.navigate('locationSearchModal')}
      style={[s.flx_row, s.aic, s.ph3, s.pb3, style]}
      testID="userLocation"
    >
      <MapMarkerIconFulfilled />
      <View style={[s.flx_i, s.aifs, s.mh2, { gap: 2 }]}>
        <LMText I18nId="POS.card.inStore.location.title" loading={loading} style={s.f7} />
        <View style={{ maxWidth: '100%' }}>
          <LMText loading={loading} numberOfLines={1} style={[s.b, s.f6]}>
            {place}
          </LMText>
        </View>
      </View>
      {loading ? null : <ChevronIconThinDown size={14} />}
    </TouchableOpacity>
  );
});
