import { act, screen } from '@testing-library/react-native';

import { showScreen } from '../../../test/showScreen';
import { FETCH_CONSUMER_SUCCESS } from '../../consumer/actions';
import {
  GET_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_REQUEST,
  GET_CREDIT_LIMIT_SUCCESS,
} from '../../creditLimit/actions';
import { setLocale } from '../../i18n/locale';
import { setCurrentLocale } from '../../requests/context';
import { MyLumoraScreen } from './MyLumoraScreen';

test('the page waits for the first answer alone, and shows a dash until the limit is known', async () => {
  await setLocale('en-GB');
  setCurrentLocale('en-GB');
  const { dispatch } = showScreen(<MyLumoraScreen />, {
    before: [{ type: FETCH_CONSUMER_SUCCESS, data: { countryCode: 'GB' } }],
  });
  expect(screen.getByLabelText('loading')).toBeOnTheScreen();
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
