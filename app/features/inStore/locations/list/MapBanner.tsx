import { StyleSheet } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LumoraIcon } from '#/core/icons/LumoraIcon';
import { MagnifyingGlassIcon } from '#/core/icons/MagnifyingGlassIcon';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  storeLocationsLength: number;
  isFetching: boolean;
  hasMovedRegion: boolean;
  onPress: () => void;
}

const styles = StyleSheet.create({
  afloat: { minHeight: 40, gap: 8, boxShadow: `0 2px 8px ${palette.blackTransparent20}` },
  logo: { width: 16, height: 15 },
});

const countText = (count: number) => {
  const location = count === 1 ? t('stores.inStoreMap.location') : t('stores.inStoreMap.locations');
  return `${count} ${t('stores.inStoreMap.inStoreLocationNearby', { location })}`;
};

export const MapBanner = ({ storeLocationsLength, isFetching, hasMovedRegion, onPress }: Props) =>
  hasMovedRegion ? (
    <LMButton
      small
      I18nId="locations.nearbySearch.searchThisArea"
      onPress={onPress}
      style={styles.afloat}
      suffix={<MagnifyingGlassIcon size={sizes.h1} />}
      textStyle={s.f6}
    />
  ) : (
    <LMButton
      small
      style={[styles.afloat, s.bg_white, s.b__white]}
      suffix={isFetching ? <LumoraIcon color={palette.gray60} style={styles.logo} /> : null}
      testID="mapBanner"
      textStyle={[s.f6, isFetching && s.gray60]}
    >
      {isFetching ? t('locations.nearbySearch.loading') : countText(storeLocationsLength)}
    </LMButton>
  );
