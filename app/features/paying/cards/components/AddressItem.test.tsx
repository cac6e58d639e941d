import { fireEvent, screen } from '@testing-library/react-native';

import { fakeNavigator } from '#/test/fakeNavigator';
import { showScreen } from '#/test/showScreen';
import { AddressItem } from './AddressItem';

it('opens the search for another billing address', () => {
  const { screens } = fakeNavigator();
  showScreen(<AddressItem />);
  fireEvent.press(screen.getByRole('button'));
  expect(screens).toEqual(['addCardAddressSearch']);
});
