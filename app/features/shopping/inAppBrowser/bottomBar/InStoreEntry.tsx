import { StyleSheet, TouchableOpacity } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getInStoreBrowserDistanceVariations } from '#/core/featureFlags/fieldSelectors';
import { t } from '#/core/i18n/I18n';
import { MapMarkerIconFulfilled } from '#/core/icons/MapMarkerIconFulfilled';
import { MapMarkerIconOutlined } from '#/core/icons/MapMarkerIconOutlined';
import { NavigationService } from '#/core/navigation/NavigationService';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { LIST_LOCATIONS_REQUEST } from '#/features/inStore/locations/actions';
import { parseDistanceToUser } from '#/features/inStore/locations/distance';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { usesMetricSystem } from '#/platform/device/deviceCountry';
import { SEARCH_RADIUS, useNearestLocation } from './useNearestLocation';

const CHIP_HEIGHT = 28;

const distanceLabel = (distance?: string | null) =>
  parseDistanceToUser(distance) < SEARCH_RADIUS
    ? distance
    : `${SEARCH_RADIUS}${usesMetricSystem() ? 'km' : 'mi'}+`;

/** Leads to the store's locations: a bare marker, or a chip with a word or the distance. */
export const InStoreEntry = ({ store }: { store: StoreRecord }) => {
  const { showInStoreLabel, showDistanceLabel } = useAppSelector(
    getInStoreBrowserDistanceVariations,
  );
  const nearest = useNearestLocation(store.id, showDistanceLabel);
  const isLoading = useIsLoading(LIST_LOCATIONS_REQUEST);
  const isChip = showInStoreLabel || showDistanceLabel;
  if (isChip && isLoading) return <LMHorizontalLoader width={64} height={CHIP_HEIGHT} />;

  const open = () => {
    amplitudeClient.logEvent(analyticsEventNames.INSTORE_LOCATIONS_BROWSER_CLICK);
    NavigationService.navigate('lumoraCardInStoreMerchant', { store });
  };
  const word = t('inAppBrowser.inStore');
  const distance = showDistanceLabel ? distanceLabel(nearest?.distanceToUser) : undefined;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={distance ? `${word}, ${distance}` : word}
      hitSlop={HIT_SLOP}
      onPress={open}
      style={isChip && [s.flx_row, s.aic, s.bg_gray96, styles.chip]}
    >
      {isChip ? (
        <>
          <MapMarkerIconFulfilled size={12} />
          <LMText numberOfLines={1} style={[s.b, styles.label]}>
            {distance ?? word}
          </LMText>
        </>
      ) : (
        <MapMarkerIconOutlined size={24} />
      )}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  chip: { height: CHIP_HEIGHT, borderRadius: CHIP_HEIGHT / 2, paddingHorizontal: 8, gap: 3 },
  label: { fontSize: 11, lineHeight: 14 },
});
