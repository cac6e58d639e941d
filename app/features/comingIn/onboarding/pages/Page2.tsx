import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

import { settings } from '#/core/config/settings';
import { getHideFavoritesIconEnabled } from '#/core/featureFlags/selectors';
import { isLargePhone } from '#/core/helpers/screen';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { BrandLogo } from '../components/BrandLogo';
import { BrandsPage } from '../components/BrandsPage';
import { Heart } from '../components/Heart';
import { PageTitle } from '../components/PageTitle';
import { DrawnShapes } from '../pictures/DrawnShapes';
import { photos } from '../pictures/photos';
import { favouriteShops, shopLogos } from '../pictures/shops';
import type { PageProps } from './pageProps';

const COLUMNS = 2;
const MARGINS = 40;
const HEIGHT = isLargePhone ? 144 : 126;

const heartPlace: ViewStyle = { position: 'absolute', top: 8, right: 8 };
const logoPlace: ViewStyle = { position: 'absolute', bottom: 2, right: 2, width: 48, height: 48 };

export const Page2 = ({ style }: PageProps) => {
  const { width } = useWindowDimensions();
  const hasNoFavourites = useAppSelector(getHideFavoritesIconEnabled);
  if (hasNoFavourites) return null;

  const region = settings.defaultRegion;
  return (
    <BrandsPage
      style={style}
      columns={COLUMNS}
      rows={2}
      tileHeight={HEIGHT}
      titles={<PageTitle I18nId="launch.taglines.2" />}
      renderTile={(index, margins) => (
        <View
          key={index}
          style={[s.bg_white, s.br3, s.of_hidden, margins, { width: (width - MARGINS) / COLUMNS }]}
        >
          <Svg
            width="100%"
            height="100%"
            viewBox="0 0 175 144"
            preserveAspectRatio="xMidYMid slice"
          >
            <DrawnShapes shapes={photos[region][index]} />
          </Svg>
          <Heart size={24} style={heartPlace} />
          <BrandLogo
            logo={shopLogos[region][favouriteShops[region][index]]}
            logoWidth={36}
            style={logoPlace}
          />
        </View>
      )}
    />
  );
};
