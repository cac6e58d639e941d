import { Banner } from '../banners/Banner';
import { type OrderBannersProps, useOrderBanners } from '../banners/useOrderBanners';
import { Band } from './Band';

export const OrderBanners = (props: OrderBannersProps) => {
  const banners = useOrderBanners(props);
  if (banners.length === 0) return null;
  return (
    <>
      {banners.map(banner => (
        <Banner key={banner.content} {...banner} />
      ))}
      <Band />
    </>
  );
};
