import { memo } from 'react';
import { type StyleProp, type TextStyle, TouchableOpacity, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { palette } from '#/core/styles/palette';
import { getLineHeightForFont, s, sizes } from '#/core/styles/tachyons';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { CachedImage } from '#/platform/views/cachedImage';
import { LinearGradient } from '#/platform/views/gradient';
import {
  getStorefrontByStoreId,
  getStorefrontEntryById,
  isFetchDataFromStorefrontManager,
} from '../selectors';

export const CAROUSEL_CONTEXT = 'homepage-tile';

interface Props {
  store: StoreRecord;
  tileSize: number;
  logoSize: number;
  context?: string;
  textStyle?: StyleProp<TextStyle>;
  position: number;
  categoryName?: string;
}

const SHADE = ['rgba(0, 0, 0, 0.1)', 'rgba(0, 0, 0, 0.3)'] as const;
const GRID_COLUMNS = 2;

const getBanner = (state: RootState, storeId: string) =>
  isFetchDataFromStorefrontManager(state)
    ? getStorefrontEntryById(storeId)(state)?.bannerImageUrl
    : getStorefrontByStoreId(storeId)(state)?.bannerImage;

const getFrame = ({ tileSize, context, position }: Props) =>
  context === CAROUSEL_CONTEXT
    ? { height: tileSize + getLineHeightForFont('f7') + sizes.mv1, marginTop: 8 }
    : {
        height: tileSize + getLineHeightForFont('f5') + sizes.mv2,
        marginTop: position < GRID_COLUMNS ? 0 : 24,
      };

export const StorefrontEntryCard = memo(function StorefrontEntryCard(props: Props) {
  const { store, tileSize, logoSize, context, textStyle, position, categoryName } = props;
  const banner = useAppSelector(state => getBanner(state, store.id));

  const open = () => {
    NavigationService.navigate('storefronts', { store, analytics: { context, categoryName } });
    amplitudeClient.logEventWithProps('ShopDirectory - Storefront Entry - Click', {
      context,
      categoryName,
      merchantId: store.merchantId,
      merchantName: store.name,
      position,
      shopUrl: store.storeUrl,
      storeId: store.id,
    });
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={store.name}
      onPress={open}
      style={[s.jcsb, { width: tileSize }, getFrame(props)]}
      testID="storefrontEntryCard"
    >
      <View style={[s.br4, s.of_hidden, s.aic, s.jcc, { width: tileSize, height: tileSize }]}>
        {banner ? (
          <CachedImage source={{ uri: banner }} resizeMode="cover" style={s.absolute_fill} />
        ) : null}
        <LinearGradient colors={SHADE} style={s.absolute_fill} />
        <LMStoreLogo
          imageUri={store.logo}
          size={logoSize}
          tintColor={palette.white}
          displayError={false}
        />
      </View>
      <LMText numberOfLines={1} style={[s.ff_demibold, textStyle]}>
        {store.name}
      </LMText>
    </TouchableOpacity>
  );
});
