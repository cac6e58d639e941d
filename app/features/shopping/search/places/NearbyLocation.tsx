import { TouchableOpacity, View } from 'react-native';

import { isAndroid } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { NavigationIcon } from '#/core/icons/NavigationIcon';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { ListContainer } from '#/core/sharedComponents/cards/ListContainer';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { clearSelectedLocation } from '#/features/inStore/locations/actions';
import { getLocationForegroundPermissionAllowed } from '#/features/inStore/locations/selectors';
import { useIsLocationEnabled } from '#/features/inStore/locations/useIsLocationEnabled';
import { openLocationSettings } from '#/platform/device/deviceInfo';
import { openSettings } from '#/platform/system/linking';
import { PLACE_ICON_SIZE } from './PlaceRow';
import { useLogPlaceChoice } from './useLogPlaceChoice';

export const NearbyLocation = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const logChoice = useLogPlaceChoice('current');
  const isAllowed = useAppSelector(getLocationForegroundPermissionAllowed);
  const isLocationEnabled = useIsLocationEnabled();
  const isOff = !isAllowed || !isLocationEnabled;
  // iOS lets no app open the settings of its location services.
  const needsServices = isAndroid && !isLocationEnabled;

  const choose = () => {
    logChoice();
    dispatch(clearSelectedLocation());
    goBack();
  };

  return (
    <ListContainer style={[s.bw0, s.mv1]} title={t('POS.card.inStore.location.nearby')}>
      <View style={[s.flx_row, s.aic]}>
        <NavigationIcon color={palette.black} size={PLACE_ICON_SIZE} />
        <View style={[s.flx_i, s.ml3]}>
          <View style={[s.flx_row, s.aic]}>
            <TouchableOpacity
              accessibilityRole="button"
              disabled={isOff}
              onPress={choose}
              style={[s.flx_i, s.pv3]}
            >
              <LMText I18nId="POS.card.inStore.location.currentLocation" style={[s.f5, s.b]} />
              {isOff ? (
                <LMText
                  I18nId="POS.card.inStore.location.locationOff"
                  numberOfLines={1}
                  style={[s.f6, s.gray40]}
                />
              ) : null}
            </TouchableOpacity>
            {!isAllowed || needsServices ? (
              <LMButton
                semiRounded
                small
                I18nId="POS.card.inStore.location.turnOnBtn"
                onPress={() => void (needsServices ? openLocationSettings() : openSettings())}
                style={s.ml2}
                type="primary-dark"
              />
            ) : null}
          </View>
          <LineSeparator />
        </View>
      </View>
    </ListContainer>
  );
};
