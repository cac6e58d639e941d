import { memo, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { CameraIcon } from '#/core/icons/CameraIcon';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { SponsoredStoreLogo } from '#/core/sharedComponents/logos/SponsoredStoreLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';
import { useImpression } from '../sponsored/useImpression';
import type { SearchPlace } from '../types';
import { describeSponsoredTile, pressStoreSuggestion } from './pressStoreSuggestion';
import type { StoreEntry } from './types';

export const TILE_SIZE = 1.3 * sizes.h3;

const square = [s.bg_gray96, s.br3, s.pa2, { width: TILE_SIZE, height: TILE_SIZE }];

interface Props {
  store: StoreEntry;
  index: number;
  context: SearchPlace;
}

export const StoreSuggestionTile = memo(function StoreSuggestionTile(props: Props) {
  const { store, index, context } = props;
  const [hasNoLogo, setHasNoLogo] = useState(false);
  const ad = 'sponsored' in store ? store : undefined;
  useImpression(ad?.impressionUrl, state => {
    if (!ad) return;
    amplitudeClient.logEventWithProps(
      'ShopDirectory - Sponsored Search Tile - Viewed',
      describeSponsoredTile(state, ad, index),
    );
  });

  const Logo = ad ? SponsoredStoreLogo : LMStoreLogo;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={ad ? `${store.name}, ${t('search.sponsored')}` : store.name}
      onPress={() => pressStoreSuggestion(store, index, context)}
      // The sponsored logo brings its own gap.
      style={(!ad || hasNoLogo) && s.mr2}
      testID="storeSuggestion"
    >
      {hasNoLogo ? (
        <View style={[square, s.aic, s.jcc]}>
          <CameraIcon size={24} />
          <LMText numberOfLines={1} style={[s.f8, s.mt1, { maxWidth: '100%' }]}>
            {store.name}
          </LMText>
        </View>
      ) : (
        <Logo
          imageUri={store.logo}
          size={TILE_SIZE}
          containerStyle={square}
          displayError={false}
          onError={() => setHasNoLogo(true)}
        />
      )}
    </TouchableOpacity>
  );
});
