/*
 * Draws the bar that lies over the top of a storefront: back button, store name with badges, and
 * the store's buttons. It holds no state of its own. The page's scroll view writes its offset into
 * scrollY, and the fades are interpolated from that value, so they need no render. The white
 * background and the title share one opacity, while the buttons get a slower fade as their shade.
 * Only isLight comes in as a plain prop, to switch the arrow's colour and hide the title from
 * screen readers.
 */
import { Animated, Dimensions, View, type ViewStyle } from 'react-native';

import { getStatusBarOffset } from '#/core/helpers/screen';
import { t } from '#/core/i18n/I18n';
import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { StorefrontAnalytics, StorefrontStore } from '../types';
import { HeaderButtons } from './HeaderButtons';
import { useInStoreBadge } from './useInStoreBadge';

/**
 * Read once when the module loads, so a later change of window width doesn't move it. A window 400
 * wide gives 172: the title is opaque at 86, the buttons' shade is full at 172.
 */
export const HEADER_THRESHOLD = Dimensions.get('window').width * 0.43;
export const getHeaderHeight = () => getStatusBarOffset() + 64;

interface Props {
  store?: StorefrontStore;
  analytics: StorefrontAnalytics;
  scrollY: Animated.Value;
  /** While it lies on the banner. */
  isLight: boolean;
  onBack: () => void;
}

/** Both sides are alike, so that the title stands in the middle. */
const side: ViewStyle = { width: 92 };

const Title = ({ store }: { store: StorefrontStore }) => {
  // The hook stands outside any condition, so it runs on each render; filter then drops the
  // missing badges, whether undefined or false.
  const badges = [
    useInStoreBadge(store),
    store.isSingleUseCardStore && t('ghostCard.appOnlyBadge'),
  ].filter(Boolean);
  return (
    <>
      <LMText numberOfLines={1} style={[s.b, s.black, s.tc]}>
        {store.name}
      </LMText>
      {badges.length > 0 ? (
        <LMText numberOfLines={1} style={[s.f7, s.gray40, s.tc]}>
          {badges.join('  &  ')}
        </LMText>
      ) : null}
    </>
  );
};

export const StorefrontHeaderBar = ({ store, analytics, scrollY, isLight, onBack }: Props) => {
  // Clamping holds the result between 0 and 1 when the page is pulled below 0 or scrolled past the
  // offset. With an offset of 86, a scroll of 43 gives 0.5.
  const fadeInUntil = (offset: number) =>
    scrollY.interpolate({ inputRange: [0, offset], outputRange: [0, 1], extrapolate: 'clamp' });
  const opacity = fadeInUntil(HEADER_THRESHOLD / 2);
  const frame = { zIndex: 1, height: getHeaderHeight(), paddingTop: getStatusBarOffset() };
  return (
    <View style={[s.absolute, s.w_100, s.flx_row, s.aic, frame]}>
      <Animated.View style={[s.absolute_fill, s.bg_white, { opacity }]} />
      <View style={[s.flx_row, side]}>
        <LMBackButton color={isLight ? palette.white : palette.black} onPress={onBack} />
      </View>
      <Animated.View aria-hidden={isLight} style={[s.flx_i, { opacity }]}>
        {store ? <Title store={store} /> : null}
      </Animated.View>
      <View style={[s.flx_row, s.jcfe, s.pr3, side]}>
        {store ? (
          <HeaderButtons
            store={store}
            analytics={analytics}
            shade={fadeInUntil(HEADER_THRESHOLD)}
          />
        ) : null}
      </View>
    </View>
  );
};
