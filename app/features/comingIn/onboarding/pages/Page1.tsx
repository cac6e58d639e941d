import { useWindowDimensions } from 'react-native';

import { settings } from '#/core/config/settings';
import { getLumoraCardEnabled } from '#/core/featureFlags/selectors';
import { isLargePhone } from '#/core/helpers/screen';
import { t } from '#/core/i18n/I18n';
import { useAppSelector } from '#/core/state/hooks';
import { BrandLogo } from '../components/BrandLogo';
import { BrandsPage } from '../components/BrandsPage';
import { PageTitle } from '../components/PageTitle';
import { shopLogos } from '../pictures/shops';
import type { PageProps } from './pageProps';

const COLUMNS = 4;
const MARGINS = 56;

export const Page1 = ({ style }: PageProps) => {
  const { width } = useWindowDimensions();
  const hasCard = useAppSelector(getLumoraCardEnabled);
  const side = (width - MARGINS) / COLUMNS;
  const logos = shopLogos[settings.defaultRegion];
  return (
    <BrandsPage
      style={style}
      columns={COLUMNS}
      rows={isLargePhone ? 3 : 2}
      tileHeight={side}
      titles={
        <>
          <PageTitle I18nId="launch.taglines.1.0" />
          <PageTitle I18nId="launch.taglines.1.1">
            {hasCard ? ` ${t('launch.taglines.1.2')}` : null}
          </PageTitle>
        </>
      }
      renderTile={(index, margins) => (
        <BrandLogo
          key={index}
          logo={logos[index]}
          logoWidth={64}
          style={[margins, { width: side }]}
        />
      )}
    />
  );
};
