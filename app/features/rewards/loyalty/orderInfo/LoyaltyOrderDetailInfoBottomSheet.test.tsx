import { screen } from '@testing-library/react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { eventsNamed } from '#/test/content';
import { startApp } from '#/test/startApp';
import { LoyaltyOrderDetailInfoBottomSheet } from './LoyaltyOrderDetailInfoBottomSheet';

jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () =>
  jest.requireActual('#/test/fakeSheetPackage'),
);

const EVENT = 'Loyalty V2 - Order Detail Info Bottomsheet';

test.each([
  { maxPoints: '1,200', pointsPerOnTimePayment: 300, isShown: true },
  { maxPoints: '1,200', pointsPerOnTimePayment: '', isShown: false },
  { maxPoints: 0, pointsPerOnTimePayment: 300, isShown: false },
])('$maxPoints points, $pointsPerOnTimePayment a payment: shown $isShown', async row => {
  const { isShown, ...points } = row;
  const app = await startApp('jordan');
  NavigationService.navigate('loyaltyOrderDetailInfoBottomSheet', points);
  await app.show(<LoyaltyOrderDetailInfoBottomSheet {...points} />);
  expect(!!screen.queryByText('1,200')).toBe(isShown);
  expect(eventsNamed(`${EVENT} - Opened`)).toHaveLength(1);
  expect(eventsNamed(`${EVENT} - Closed`)).toHaveLength(isShown ? 0 : 1);
  expect(app.navigator.current()).toBe(isShown ? 'loyaltyOrderDetailInfoBottomSheet' : 'tabRoot');
});
