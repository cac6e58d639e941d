import { View } from 'react-native';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { BannerPicture, type BannerProps } from '../blocks/Banner';
import { type BannerCarouselProps, BannerList } from '../blocks/BannerCarousel';
import { editorAsset, SERVICE_SITE } from './inputs';

export const BannerPlaceholder = ({ image, aspectRatio, borderRadius, fit }: BannerProps) =>
  image ? <BannerPicture {...{ image, aspectRatio, borderRadius, fit }} /> : null;

export const BannerCarouselPlaceholder = ({ banners, ...rest }: BannerCarouselProps) => {
  const sample = {
    image: editorAsset('sample.svg'),
    borderRadius: 20,
    linkUrl: SERVICE_SITE,
    linkType: 'generic',
  };
  return <BannerList {...rest} banners={banners ?? [sample]} isBannerCarouselV2={false} />;
};

const Box = ({ name, choice }: { name: string; choice?: string }) => (
  <View style={[s.aic, s.jcc, { height: 150 }]}>
    <LMText>{`${name} Placeholder`}</LMText>
    {choice ? <LMText>{choice}</LMText> : null}
  </View>
);

export const CategoryStoresCarouselPlaceholder = ({ categorySlug }: { categorySlug?: string }) => (
  <Box name="Category Stores Carousel" choice={categorySlug && `Category: ${categorySlug}`} />
);

export const ProductCollectionPlaceholder = ({ collectionSlug }: { collectionSlug?: string }) => (
  <Box name="Product Collection" choice={collectionSlug && `Collection: ${collectionSlug}`} />
);

export const RecommendedStoresCarouselPlaceholder = () => (
  <Box name="Recommended Stores Carousel" />
);

export const SweepstakesPlaceholder = ({ text = '' }: { text?: string }) => (
  <LMButton small semiRounded>
    {text}
  </LMButton>
);
