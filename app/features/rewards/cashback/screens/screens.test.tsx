import { fireEvent, screen } from '@testing-library/react-native';

import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { toastsOf } from '#/test/serviceCard';
import { type RunningApp, startApp } from '#/test/startApp';
import { eventsNamed } from '#/test/storeCards';
import {
  getCashbackBalancesRoutine,
  getCashbackCampaignsRoutine,
  getCashbackOfferRoutine,
  loadCashbackInStore,
} from '../actions';
import { CashbackRedeemBalance } from '../components/CashbackRedeemBalance';
import { getCashbackOptInStatus, getIsCashbackLoaded } from '../selectors';
import { CashbackOptInModal } from './CashbackOptInModal';
import { CashbackOptOutBottomSheet } from './CashbackOptOutBottomSheet';
import { OfferDetailScreen } from './OfferDetailScreen';

jest.mock('#/core/sharedComponents/sheets/useSheetPackage', () =>
  jest.requireActual('#/test/fakeSheetPackage'),
);

/** Of a screen that has the focus as long as it is open. */
const navigationOf = (app: RunningApp, name: string) =>
  ({
    isFocused: () => app.navigator.current() === name,
    goBack: NavigationService.goBack,
  }) as ScreenProps['navigation'];

test('an Australian, whose offers are ready at once, is told so when the card tab goes on', async () => {
  const app = await startApp('cashback-au');
  await app.send(loadCashbackInStore());
  await app.show(<CashbackOptInModal navigation={navigationOf(app, 'cashbackOptInModal')} />);
  expect(screen.getByText('Terms and conditions')).toBeTruthy();
  expect(await screen.findByText(/See terms and conditions for more/)).toBeTruthy();
  expect(screen.queryAllByRole('link').length).toBe(0);

  const button = screen.getByText('See offers');
  fireEvent.press(button);
  fireEvent.press(button);
  await app.settle();
  expect(getIsCashbackLoaded(app.getState())).toBe(true);
  expect(toastsOf(app)).toMatchObject([{ type: 'SUCCESS', isNews: true }]);
  expect(app.navigator.screens.filter(name => name === 'back')).toHaveLength(1);
});

test.each([
  ['cashback', 'Redeem goalReach $10.00'],
  ['till', 'Next redeem goalReach $50.00'],
])('%s reads "%s"', async (name, goal) => {
  const app = await startApp(name);
  await app.send(getCashbackBalancesRoutine.request({}), getCashbackCampaignsRoutine.request());
  await app.show(<CashbackRedeemBalance isLoading={false} />);
  expect(screen.getByTestId('nextGoalRow')).toHaveTextContent(goal);
});

test('three quick taps leave once, and who could not leave may try again', async () => {
  const LEAVE = 'POST card-linked-offers/opt-in';
  const app = await startApp('till');
  app.backEnd.fail(LEAVE, '500');
  await app.show(<CashbackOptOutBottomSheet />);
  await app.pass(200);
  const tap = () => fireEvent.press(screen.getByTestId('optOutButton'));
  tap();
  tap();
  tap();
  await app.settle();
  expect(app.backEnd.callsOf(LEAVE)).toHaveLength(1);
  expect(eventsNamed('In-Store Offers Opt-out Confirmation - Opt-out - Clicked')).toHaveLength(1);
  expect(toastsOf(app)).toMatchObject([{ type: 'FAILURE' }]);

  app.backEnd.mend();
  tap();
  await app.settle();
  expect(getCashbackOptInStatus(app.getState())).toBe('OPTED_OUT');
  expect(app.navigator.current()).toBe('cashbackOptOutConfirmed');
});

test('an offer that is looked at again is not told to be activated meanwhile', async () => {
  const app = await startApp('till');
  const offer = { offerId: 'offer-20001', merchantId: 'merchant-100001' };
  await app.send(getCashbackOfferRoutine.request(offer));
  const release = app.backEnd.hold('GET offers/offer-20001');
  const navigation = navigationOf(app, 'cashbackOfferDetailScreen');
  await app.show(<OfferDetailScreen {...offer} navigation={navigation} />);
  expect(screen.getByText('Activate offer')).toBeTruthy();
  expect(screen.getByTestId('offerButton')).toBeDisabled();
  release();
  await app.settle();
  expect(screen.getByTestId('offerButton')).toBeEnabled();
});

test("an offer that can't be loaded closes its screen, once", async () => {
  const app = await startApp('till');
  const offer = { offerId: 'offer-1', merchantId: 'merchant-1' };
  NavigationService.navigate('cashbackWallet');
  NavigationService.navigate('cashbackOfferDetailScreen', offer);
  const navigation = navigationOf(app, 'cashbackOfferDetailScreen');
  await app.show(<OfferDetailScreen {...offer} navigation={navigation} />);
  await app.pass(500);
  expect(app.navigator.current()).toBe('cashbackWallet');
});
