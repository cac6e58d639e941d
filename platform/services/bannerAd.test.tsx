import { fireEvent, render, screen } from '@testing-library/react-native';
import { UIManager } from 'react-native';

test('an ad has the width of its size, and the height that its native view tells: React Native gives it none', () => {
  jest.spyOn(UIManager, 'hasViewManagerConfig').mockReturnValue(true);
  const { BannerAd } = jest.requireActual<typeof import('./bannerAd')>('./bannerAd.tsx');
  render(
    <BannerAd
      unitId="unit"
      size="320x50"
      requestNonPersonalizedAdsOnly
      onAdFailedToLoad={() => {}}
    />,
  );
  fireEvent(screen.root, 'heightChange', { nativeEvent: { height: 50 } });
  expect(screen.root).toHaveStyle({ width: 320, height: 50 });
});
