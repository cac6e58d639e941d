import { render } from '@testing-library/react-native';

test('a shell without the views of the ad services draws nothing in their place', () => {
  const { BannerAd } = jest.requireActual<typeof import('./bannerAd')>('./bannerAd.tsx');
  const { OffersView } = jest.requireActual<typeof import('./postCheckoutOffers')>(
    './postCheckoutOffers.tsx',
  );
  const { toJSON } = render(
    <>
      <BannerAd
        unitId="unit"
        size="320x50"
        requestNonPersonalizedAdsOnly
        onAdFailedToLoad={() => {}}
      />
      <OffersView placeholderName="offers" />
    </>,
  );
  expect(toJSON()).toBeNull();
});
