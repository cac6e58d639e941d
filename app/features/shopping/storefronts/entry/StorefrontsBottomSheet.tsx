/*
 * Offers a store's storefront in a sheet after the badge on an ad was pressed, with a banner, two
 * texts and a button that leads to the storefront itself. The store comes from the caller or from
 * the state, and is requested if neither has it; the banner comes from `useStorefront`. Closing
 * the sheet clears the storefront results, while going on to the storefront leaves them in place.
 */
import { useEffect } from 'react';
import { Dimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import type { AdEventRecord } from '#/features/shopping/ads/types';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { CachedImage } from '#/platform/views/cachedImage';
import { clearStorefrontResults, fetchStore } from '../actions';
import { getStoreById } from '../selectors';
import { logSheetEntryClick } from '../storefrontAnalytics';
import type { StorefrontAnalytics } from '../types';
import { useStorefront } from '../useStorefront';

interface Props extends Pick<ScreenProps, 'navigation'> {
  storeId: string;
  /**
   * Wins over the copy in the state, and spares the request when given.
   */
  store?: StoreRecord;
  /** The ad whose badge was pressed. */
  adEvent: AdEventRecord;
  analytics?: StorefrontAnalytics;
}

/**
 * Measured once, when the module loads, so a later rotation or resize doesn't change the sizes
 * below. In a window of 392 by 800 the banner asks for (392 - 32) * 0.47 = 169.2 and the body
 * takes 400.
 */
const { width, height } = Dimensions.get('window');

// On a short phone the banner gives way to the words and the button.
const banner: ViewStyle = { height: (width - 32) * 0.47, flexShrink: 1 };
const body: ViewStyle = { height: height * 0.5 };

export const StorefrontsBottomSheet = ({
  navigation,
  storeId,
  store: given,
  adEvent,
  analytics,
}: Props) => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const store = useAppSelector(state => given ?? getStoreById(state, storeId) ?? undefined);
  // The effect depends on this boolean and not on the store, so a new object for the same store
  // doesn't run it again.
  const hasStore = Boolean(store);
  useEffect(() => {
    if (!hasStore) dispatch(fetchStore(storeId));
  }, [dispatch, hasStore, storeId]);
  const bannerUrl = useStorefront(storeId)?.bannerImageUrl;
  // The ad's own merchant name comes before the store's, and the two may differ. While neither is
  // known the texts get an empty name.
  const names = { merchantName: adEvent.singleUsePayment?.name ?? store?.name ?? '' };

  const openStorefront = () => {
    // The store may still be undefined if the button is pressed early, so its id travels along
    // separately. Nothing is cleared here: that hangs on the sheet's `onClose`, and what was
    // fetched is still in the state when the storefront opens.
    NavigationService.navigate('storefronts', { storeId, store, adEvent, analytics });
    logSheetEntryClick(store, adEvent, analytics);
  };
  return (
    <LMBottomSheet
      navigation={navigation}
      hidePill
      showCloseButton
      title={t('storefronts.bottomSheet.header')}
      titleStyle={s.f3}
      delayAnimationValue={50}
      onClose={() => dispatch(clearStorefrontResults())}
    >
      <View style={[body, { paddingBottom: bottom }]}>
        <View style={[s.br4, s.of_hidden, s.bg_gray96, banner]}>
          {bannerUrl ? (
            <CachedImage source={{ uri: bannerUrl }} resizeMode="cover" style={s.absolute_fill} />
          ) : null}
        </View>
        <LMText
          I18nId="storefronts.bottomSheet.title"
          interpolationValues={names}
          accessibilityRole="header"
          style={[s.b, s.f4, s.mt3]}
        />
        <LMText
          I18nId="storefronts.bottomSheet.desc"
          interpolationValues={names}
          style={[s.f5, s.mv2]}
        />
        <View style={{ marginTop: 'auto' }}>
          <LMButton
            I18nId="storefronts.bottomSheet.cta"
            type="primary-dark"
            semiRounded
            onPress={openStorefront}
          />
        </View>
      </View>
    </LMBottomSheet>
  );
};
