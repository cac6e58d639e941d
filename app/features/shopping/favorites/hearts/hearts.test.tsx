/*
 * Checks the two heart buttons as rendered: presses, the flags that hide them, and when the white
 * badge is drawn. Both versions share their test ids, so one set of tests serves them.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Rect } from 'react-native-svg';

import { showScreen } from '#/test/showScreen';
import { FavoriteHeartButton } from './FavoriteHeartButton';
import { FavoriteHeartButtonV2 } from './FavoriteHeartButtonV2';
import { FillStyle } from './FillStyle';

jest.useFakeTimers();

describe.each([FavoriteHeartButton, FavoriteHeartButtonV2])('%p', Heart => {
  test.each([
    [false, 1],
    [true, 0],
  ])('disabled: %s, takes %i presses', (disabled, presses) => {
    const onPress = jest.fn();
    showScreen(<Heart disabled={disabled} onPress={onPress} />);
    // The event is fired on the icon and climbs to the touch area around it, where `disabled`
    // decides.
    fireEvent.press(screen.getByTestId('FavoritesIconOutlinedAnimated'));
    expect(onPress).toHaveBeenCalledTimes(presses);
  });

  test.each(['hide-favorites-icon', 'browse-for-guest'])('%s hides it', flag => {
    showScreen(<Heart favorite />, { flags: [flag] });
    expect(screen.queryByRole('checkbox')).toBeNull();
  });
});

// The badge is the only `Rect` in the icons, so counting those counts badges. The third row shows
// that an outlined heart keeps its badge whatever `showBackgroundOverlay` says.
test.each([
  [{ favorite: true }, 1],
  [{ favorite: true, showBackgroundOverlay: false }, 0],
  [{ showBackgroundOverlay: false }, 1],
  [{ fillStyle: FillStyle.Hollow }, 0],
  [{ favorite: true, isStoreCardV1Override: true }, 0],
])('in the store-card look %j has %i badges', (props, badges) => {
  showScreen(<FavoriteHeartButton {...props} />, { flags: ['storecard-redesign-v2'] });
  expect(screen.UNSAFE_queryAllByType(Rect)).toHaveLength(badges);
});
