import { act, screen } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import { setCurrentLocale } from '#/core/requests/context';
import { FETCH_CONSUMER_SUCCESS } from '#/features/account/consumer/actions';
import {
  GET_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_REQUEST,
  GET_CREDIT_LIMIT_SUCCESS,
} from '#/features/account/creditLimit/actions';
import { GET_SWEEPSTAKES_ID_STATUS_REQUEST } from '#/features/rewards/loyalty/sweepstakes/actions';
import { showScreen } from '#/test/showScreen';
import { startApp } from '#/test/startApp';
import { MyLumoraScreen } from './MyLumoraScreen';

test('the page waits for the first answer alone, and shows a dash until the limit is known', async () => {
  await setLocale('en-GB');
  setCurrentLocale('en-GB');
  const { dispatch } = showScreen(<MyLumoraScreen />, {
    before: [{ type: FETCH_CONSUMER_SUCCESS, data: { countryCode: 'GB' } }],
  });
  expect(screen.getByTestId('loadingIndicator')).toBeOnTheScreen();
  expect(screen.queryByTestId('limitValue')).toBeNull();

  act(() => {
    dispatch({ type: GET_CREDIT_LIMIT_FAILURE, error: {} });
  });
  expect(screen.getByText('£-')).toBeOnTheScreen();
  expect(screen.getByText(/is unregulated credit/)).toBeOnTheScreen();

  act(() => {
    dispatch({ type: GET_CREDIT_LIMIT_REQUEST });
  });
  expect(screen.getByText('£-')).toBeOnTheScreen();

  act(() => {
    const creditLimit = { amount: '0.00', currency: 'GBP' };
    dispatch({ type: GET_CREDIT_LIMIT_SUCCESS, data: { creditLimit, repaymentContract: {} } });
  });
  expect(screen.getByText('£0.00')).toBeOnTheScreen();
});

test('who has signed out is invited back in, and waits for no limit', async () => {
  await setLocale('en-AU');
  showScreen(<MyLumoraScreen />, { flags: ['browse-for-guest'] });
  screen.getByText('Discover. Shop. Pay better');
  expect(screen.queryByTestId('loadingIndicator')).toBeNull();
});

test.each([
  ['olivia', '61'],
  ['jordan', '60'],
])('%s is asked about the quest %s, and not entered into it', async (name, sweepstakesId) => {
  const app = await startApp(name);
  await app.show(<MyLumoraScreen />);
  await app.pass(100);
  expect(app.find(GET_SWEEPSTAKES_ID_STATUS_REQUEST)).toMatchObject({
    sweepstakesId,
    joinOnSuccess: false,
  });
});
