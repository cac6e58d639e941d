/*
 * Shows the shop-in-store pictures for the user's country: one plain picture in GB, a carousel of
 * cards elsewhere. Pages without art for the country are left out, and with none left nothing is
 * drawn.
 */
import { Image } from 'react-native';

import { LMCard } from '#/core/sharedComponents/cards/LMCard';
import { LMCarousel } from '#/core/sharedComponents/cards/LMCarousel';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getLumoraCardImage } from '../art/getLumoraCardImage';

/**
 * These names serve as art keys, React keys and test ids at once, so renaming one touches all
 * three uses.
 */
const PAGES = ['howItWorksTopBrands', 'howItWorksShopInStore', 'howItWorksTopDeals'] as const;
const picture = { width: '100%', height: 220 } as const;

export const ShopInStoreCarousel = () => {
  const country = useAppSelector(getCountryCode);
  const draw = (page: (typeof PAGES)[number]) => {
    const art = getLumoraCardImage(page, country);
    return art && <Image resizeMode="contain" source={art.image} style={picture} testID={page} />;
  };

  // GB returns before the filter, so the other two pages are not looked up there.
  if (country === 'GB') return draw('howItWorksShopInStore');
  const pages = PAGES.filter(page => getLumoraCardImage(page, country));
  if (pages.length === 0) return null;
  return (
    <LMCarousel>
      {pages.map(page => (
        <LMCard key={page} style={[s.ml0, s.pa2]}>
          {draw(page)}
        </LMCard>
      ))}
    </LMCarousel>
  );
};
