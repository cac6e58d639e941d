import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { GlobalIcon } from '#/core/icons/GlobalIcon';
import { LocationIcon } from '#/core/icons/LocationIcon';
import { TagFilledIcon } from '#/core/icons/TagFilledIcon';
import { CardBadgeColour, LMCardBadge } from '#/core/sharedComponents/cards/LMCardBadge';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { FavoriteHeartButton } from '#/features/shopping/favorites/hearts/FavoriteHeartButton';
import type { StoreFacts } from '../opening/storeFacts';
import { IN_STORE_SHOP_CARD_HEIGHT, SHOP_CARD_HEIGHT } from '../shopLayoutConstants';
import { CardBody, widthOf } from './CardBody';
import { FittedName } from './FittedName';
import { AppOnlyBadge, OFFER_HIT_SLOP } from './StoreBadges';
import type { FullStoreView } from './types';
import { useStorePicture } from './useStorePicture';

interface Props extends FullStoreView {
  isInStore?: boolean;
  shouldShowLeftIcon: boolean;
  /** Under the picture. */
  children?: ReactNode;
}

const ICON_SIZE = 12;

const iconOf = ({ isInStore, isOnline }: StoreFacts['offer'] = {}) => {
  if (isInStore && isOnline) return <TagFilledIcon size={ICON_SIZE} testID="offerEverywhere" />;
  if (isInStore) return <LocationIcon size={ICON_SIZE} testID="offerInStore" />;
  return isOnline ? <GlobalIcon size={ICON_SIZE} testID="offerOnline" /> : undefined;
};

const styles = StyleSheet.create({
  // Gives way to a height in the caller's style.
  box: { height: SHOP_CARD_HEIGHT, flexShrink: 1 },
  inStoreBox: { height: IN_STORE_SHOP_CARD_HEIGHT },
  badges: { position: 'absolute', top: 8, left: 8, right: 40 },
  badge: { maxWidth: '100%', paddingLeft: 2 },
  badgeText: { flexShrink: 1, paddingLeft: 6 },
  heart: { position: 'absolute', top: 8, right: 8 },
  bar: { position: 'absolute', bottom: 4, height: 44, borderRadius: 8, paddingHorizontal: 8 },
  narrow: { left: '2.5%', right: '2.5%' },
  wide: { left: '1%', right: '1%' },
  name: { width: '70%' },
  shadowed: {
    textShadowColor: palette.black,
    textShadowRadius: 4,
    // Without one, iOS draws no shadow.
    textShadowOffset: { width: 0, height: 0 },
  },
  inStoreLogo: { position: 'absolute', right: 8, bottom: 8, borderRadius: 8 },
});

/** The first design, of cards and of the feed's tiles. */
export const StoreCardV1 = ({ isInStore, shouldShowLeftIcon, children, ...view }: Props) => {
  const { store, offerBadge, heart, isFeatured, report } = view;
  const { renderImage, isMissing } = useStorePicture(view, { hasShimmer: true });
  const isOnPicture = store.isSingleUseCardStore && !isMissing;
  const logo = store.isSingleUseCardStore ? null : (
    <LMStoreLogo
      imageUri={store.logo}
      displayError={false}
      onError={report}
      size={isInStore ? 42 : 32}
      containerStyle={isInStore && [styles.inStoreLogo, s.bg_white, s.pa1]}
    />
  );
  return (
    <View style={[widthOf(isFeatured), view.style]}>
      <CardBody view={view} style={isInStore ? styles.inStoreBox : styles.box}>
        {renderImage()}
        {isInStore ? (
          logo
        ) : (
          <View
            style={[
              [s.flx_row, s.aic, s.jcsb, styles.bar],
              isFeatured ? styles.wide : styles.narrow,
              !store.isSingleUseCardStore && s.bg_white,
            ]}
          >
            <View style={styles.name}>
              <FittedName name={store.name} style={isOnPicture && [s.white, styles.shadowed]} />
            </View>
            {logo}
          </View>
        )}
      </CardBody>
      <View pointerEvents="box-none" style={styles.badges}>
        {store.isSingleUseCardStore ? <AppOnlyBadge /> : null}
        {offerBadge && (!isInStore || store.offer?.isInStore) ? (
          <LMCardBadge
            text={offerBadge.text}
            onPress={offerBadge.onPress}
            color={isInStore ? CardBadgeColour.Black : CardBadgeColour.White}
            leftIcon={iconOf(store.offer)}
            showLeftIcon={shouldShowLeftIcon && !isInStore}
            hitSlop={OFFER_HIT_SLOP}
            isStoreCardV1
            style={styles.badge}
            textStyle={styles.badgeText}
            testID="offerBadge"
          />
        ) : null}
      </View>
      {heart ? <FavoriteHeartButton {...heart} isStoreCardV1Override style={styles.heart} /> : null}
      {children}
    </View>
  );
};
