import { Animated, type LayoutRectangle, StyleSheet, TouchableOpacity, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getIsDevSecretMenuEnabled, getMyLumoraTabEnabled } from '#/core/featureFlags/selectors';
import { WarningIcon } from '#/core/icons/WarningIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLogo } from '#/core/sharedComponents/logos/LMLogo';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getIsGuest } from '#/features/service/device/selectors';
import { FavoritesShopHeaderButton } from '#/features/shopping/favorites/header/FavoritesShopHeaderButton';
import { CARD_INSET, CARD_RADIUS, type Translation } from './headerCard';
import { ShopProfileButton } from './ShopProfileButton';
import { useLogoTaps } from './useLogoTaps';

interface Props {
  searchMode: boolean;
  profileIconShowReddot: boolean;
  calculateIconPosition: (frame: LayoutRectangle) => void;
  /** Absent where no search row hangs under the header. */
  animatedSearchBarTranslateY?: Translation;
}

const signIn = () => {
  NavigationService.navigate('login');
  amplitudeClient.logEvent('ShopDirectory - Guest Feed - Sign-in Button Click');
};

export const SearchBarContainerHeader = ({
  searchMode,
  profileIconShowReddot,
  calculateIconPosition,
  animatedSearchBarTranslateY: translateY,
}: Props) => {
  const isGuest = useAppSelector(getIsGuest);
  const hasAccountTab = useAppSelector(getMyLumoraTabEnabled);
  const hasDeveloperMenu = useAppSelector(getIsDevSecretMenuEnabled);
  const onLogoPress = useLogoTaps();

  return (
    <View style={styles.header}>
      {translateY ? (
        <Animated.View style={[styles.strip, { transform: [{ translateY }] }]} />
      ) : null}
      <View style={[styles.side, s.flx_i]}>
        {isGuest || hasAccountTab ? null : (
          <ShopProfileButton searchMode={searchMode} showReddot={profileIconShowReddot} />
        )}
      </View>
      <LMLogo onPress={onLogoPress} style={styles.logo} />
      <View style={[styles.side, s.jcfe, isGuest ? styles.roomForWords : s.flx_i]}>
        {hasDeveloperMenu ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Developer menu"
            onPress={() => NavigationService.navigate('secretMenu')}
          >
            <WarningIcon />
          </TouchableOpacity>
        ) : null}
        {isGuest ? (
          <LMButton
            small
            semiRounded
            type="primary-dark"
            I18nId="guest.signIn"
            testID="guestSignIn"
            onPress={signIn}
            style={styles.signIn}
            textStyle={s.f7}
          />
        ) : (
          <FavoritesShopHeaderButton
            searchMode={searchMode}
            onLayout={event => calculateIconPosition(event.nativeEvent.layout)}
          />
        )}
      </View>
    </View>
  );
};

const HEIGHT = 30 + 2 * CARD_INSET;

const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: CARD_INSET,
    borderRadius: CARD_RADIUS,
    backgroundColor: palette.primary,
  },
  // Squares off the lower corners for as long as the search row hangs from them.
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: CARD_RADIUS,
    backgroundColor: palette.primary,
  },
  side: { height: HEIGHT, flexDirection: 'row', alignItems: 'center', gap: CARD_INSET },
  // A long "Sign in" pushes the logo aside.
  roomForWords: { minWidth: '32.5%', paddingLeft: CARD_INSET },
  logo: { width: '35%' },
  signIn: { height: 32, minHeight: 32, paddingVertical: 0, paddingHorizontal: CARD_INSET },
});
