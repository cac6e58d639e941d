import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { Banner } from '../banners/Banner';
import { type OrderBannersProps, useOrderBanners } from '../banners/useOrderBanners';
import { outlined } from '../screen/styles';

export const OrderBanners = (props: OrderBannersProps) => {
  const banners = useOrderBanners(props);
  if (banners.length === 0) return null;
  return (
    <View style={[s.mh3, s.mt3, outlined]}>
      {banners.map(banner => (
        <Banner key={banner.content} {...banner} />
      ))}
    </View>
  );
};
