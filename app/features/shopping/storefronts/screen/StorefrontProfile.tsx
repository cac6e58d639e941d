/*
 * Shows the head of a storefront: banner, logo tile, name, badges and description. The store
 * record and the fetched storefront each supply a part, and the storefront may still be null, in
 * which case the banner area stays grey and the logo comes from the store. Both badges are buttons
 * that report where they were pressed, using the visit passed down from the screen. The component
 * is memoised, so it relies on its parent to keep store and visit the same objects between
 * renders.
 */
import { memo } from 'react';
import { TouchableOpacity, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { useWhileFocused } from '#/core/navigation/useWhileFocused';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { handleInStorePress } from '#/features/shopping/stores/opening/handleInStorePress';
import { CachedImage } from '#/platform/views/cachedImage';
import { LinearGradient } from '#/platform/views/gradient';
import { openStore } from '../openStore';
import { isFetchDataFromStorefrontManager } from '../selectors';
import { logStorefrontStoreClick, logStorefrontViewedEvent } from '../storefrontAnalytics';
import type { CombinedStorefront, StorefrontStore, StorefrontVisit } from '../types';
import { useInStoreBadge } from './useInStoreBadge';

const STOREFRONT_HEADER_IMAGE_HEIGHT = 176;
/**
 * Clear at the top, 20% black lower down, laid over the banner and also over the plain grey when
 * there is no banner.
 */
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.2)'] as const;
/**
 * The shade reaches its full strength at 0.5156 of the height, about 91 of the 176, and stays
 * there to the lower edge.
 */
const SHADE_STOPS = [0, 0.5156] as const;

interface Props {
  store: StorefrontStore;
  storefront: CombinedStorefront | null;
  visit: StorefrontVisit;
}

/**
 * The tile starts at 140, which is 36 above the banner's lower edge at 176, so it straddles that
 * edge. The text block's top margin of 44 makes room for the part that hangs below; change these
 * numbers together.
 */
const logoTile: ViewStyle = { left: 16, top: 140, borderRadius: 8 };
/** The tile keeps its size when the logo fails. */
const logoFrame = { width: 72, height: 72 };

const Badge = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={HIT_SLOP} onPress={onPress}>
    <LMText style={s.gray40}>{text}</LMText>
  </TouchableOpacity>
);

export const StorefrontProfile = memo(function StorefrontProfile({
  store,
  storefront,
  visit,
}: Props) {
  const isManaged = useAppSelector(isFetchDataFromStorefrontManager);
  const inStoreBadge = useInStoreBadge(store);
  // The key is the store's id and not the store object, because a changed favourite makes a new
  // object for the same store.
  useWhileFocused(() => logStorefrontViewedEvent(store, visit), store.id);

  // An empty logoUrl also falls back to the store's logo, which ?? would not do.
  const logo = storefront?.logoUrl || store.logo;
  // A managed description has no fallback: while the storefront is null, or has none, nothing is
  // shown, even if the store record has a text.
  const description = isManaged ? storefront?.description : store.description;
  // The click is logged here because handleInStorePress is given only the store and so knows
  // nothing of the visit.
  const openLocations = () => {
    logStorefrontStoreClick(store, visit, { actionArea: 'InStore' });
    handleInStorePress(store);
  };
  return (
    <View>
      <View style={[s.bg_gray40, { height: STOREFRONT_HEADER_IMAGE_HEIGHT }]}>
        {storefront?.bannerImageUrl ? (
          <CachedImage
            source={{ uri: storefront.bannerImageUrl }}
            resizeMode="cover"
            style={s.absolute_fill}
            testID="storefrontBanner"
          />
        ) : null}
        <LinearGradient colors={SHADE} locations={SHADE_STOPS} style={s.absolute_fill} />
      </View>
      <View aria-hidden style={[s.absolute, s.pa2, s.ba, s.b__gray, s.bg_white, logoTile]}>
        <View style={logoFrame}>
          <LMStoreLogo
            key={logo}
            imageUri={logo}
            size={logoFrame.width}
            storeName={store.name}
            displayError={false}
          />
        </View>
      </View>
      <View style={[s.ph3, s.pt3, s.pb2, { marginTop: 44 }]}>
        <LMText accessibilityRole="header" numberOfLines={1} style={[s.b, s.f2]}>
          {store.name}
        </LMText>
        <View style={s.flx_row}>
          {inStoreBadge ? <Badge text={inStoreBadge} onPress={openLocations} /> : null}
          {inStoreBadge && store.isSingleUseCardStore ? (
            <LMText style={[s.gray40, s.mh2]}>&</LMText>
          ) : null}
          {store.isSingleUseCardStore ? (
            <Badge
              text={t('ghostCard.appOnlyBadge')}
              onPress={() => openStore(store, visit, { actionArea: 'InAppOnly' })}
            />
          ) : null}
        </View>
        {description ? (
          <LMText numberOfLines={3} style={[s.f5, s.mt2]}>
            {description}
          </LMText>
        ) : null}
      </View>
    </View>
  );
});
