/*
 * Shows the pictures that explain shopping in store, chosen by the consumer's country. Great
 * Britain gets one plain picture, other countries a carousel.
 */
import { Image } from 'react-native';

import { getCountryCode } from '../../consumer/selectors';
import { LMCard } from '../../sharedComponents/cards/LMCard';
import { LMCarousel } from '../../sharedComponents/cards/LMCarousel';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { getLumoraCardImage } from '../art/getLumoraCardImage';

const PAGES = ['howItWorksTopBrands', 'howItWorksShopInStore', 'howItWorksTopDeals'] as const;
const picture = { width: '100%', height: 220 } as const;

export const ShopInStoreCarousel = () => {
  const country = useAppSelector(getCountryCode);
  // Gives a falsy value instead of an image when the country has no art for the page.
  const draw = (page: (typeof PAGES)[number]) => {
    const art = getLumoraCardImage(page, country);
    return art && <Image resizeMode="contain" source={art.image} style={picture} testID={page} />;
  };

  if (country === 'GB') return draw('howItWorksShopInStore');
  // Pages without art are dropped before the cards are made, as draw would leave their cards
  // blank. With art for two of the three pages, two cards are drawn; with none, no carousel.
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
