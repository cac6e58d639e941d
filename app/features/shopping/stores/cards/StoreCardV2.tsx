import { StyleSheet, View } from 'react-native';

import { getScaledHeight } from '#/core/helpers/screen';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { FavoriteHeartButton } from '#/features/shopping/favorites/hearts/FavoriteHeartButton';
import { SHOP_CARD_HEIGHT, SHOP_CARD_WIDTH } from '../shopLayoutConstants';
import { CardBody, widthOf } from './CardBody';
import { AppOnlyBadge, OfferPill, PILL } from './StoreBadges';
import type { FullStoreView } from './types';
import { useStorePicture } from './useStorePicture';

interface Props extends FullStoreView {
  /** Without it, as in a grid, the offer's row keeps its height where there is no offer. */
  isShopFeed?: boolean;
}

const styles = StyleSheet.create({
  box: { height: SHOP_CARD_HEIGHT },
  badges: { position: 'absolute', top: 8, left: 8 },
  logo: { position: 'absolute', left: 12, bottom: 6, width: 0.3 * 0.95 * SHOP_CARD_WIDTH },
  heart: { position: 'absolute', right: 12, bottom: 16 },
  caption: { width: SHOP_CARD_WIDTH, paddingTop: 8 },
  indented: { marginLeft: 20 },
  name: { fontSize: 14, fontWeight: '700' },
  offerRow: { height: getScaledHeight(44) },
  pill: { backgroundColor: '#F5F5F5', marginTop: 4 },
});

/** The second design, of cards and of the feed's tiles. */
export const StoreCardV2 = ({ isShopFeed, ...view }: Props) => {
  const { store, offerBadge, heart, isFeatured, report } = view;
  const { renderImage, isMissing } = useStorePicture(view, {
    hasShimmer: true,
    showGradient: !store.isSingleUseCardStore,
  });
  return (
    <View style={[widthOf(isFeatured), view.style]}>
      <View>
        <CardBody view={view} style={styles.box}>
          {renderImage()}
          {store.isSingleUseCardStore ? (
            <View style={styles.badges}>
              <AppOnlyBadge style={PILL} />
            </View>
          ) : (
            <LMStoreLogo
              imageUri={store.logo}
              displayError={false}
              onError={report}
              tintColor={isMissing ? palette.black : palette.white}
              containerStyle={styles.logo}
            />
          )}
        </CardBody>
        {heart ? <FavoriteHeartButton {...heart} style={styles.heart} /> : null}
      </View>
      <View style={[styles.caption, isFeatured && styles.indented]}>
        <LMText numberOfLines={1} style={styles.name}>
          {store.name}
        </LMText>
        <View style={[s.flx_row, s.flx_wrap, !isShopFeed && styles.offerRow]}>
          {offerBadge?.onPress ? <OfferPill badge={offerBadge} style={styles.pill} /> : null}
        </View>
      </View>
    </View>
  );
};
