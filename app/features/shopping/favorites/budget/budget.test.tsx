import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';

import { favouritesOf } from '#/backend/state/shopping/favourites';
import {
  HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP as MARK,
  HAS_SHOWN_FAVORITES_BUDGETING_TOOLTIP_TIMES as COUNT,
} from '#/core/constants/storageKeys';
import { GO_BACK } from '#/core/navigation/actions';
import { postProductFavorite } from '#/core/requests/kestro/calls/favouriteCalls';
import { getCreditLimit } from '#/features/account/creditLimit/actions';
import { startApp } from '#/test/startApp';
import { FavoriteProductWishlistDetail } from '../detail/FavoriteProductWishlistDetail';
import { getIsFavoritesInBudgetingMode, getShowFavoritesBudgetingTooltip } from '../selectors';
import { FavouritesPlanBudgetBottomSheet } from './FavouritesPlanBudgetBottomSheet';

const LIMIT = 'GET consumers/limit';
const DATES = ['2027-03-05', '2027-03-19', '2027-04-02', '2027-04-16'];

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

type Price = [amount: number | null, currencyCode: string | null];

const pricedAt = ([amount, currencyCode]: Price, index: number) => {
  const { data } = Object(postProductFavorite.scenarios[0].response?.body);
  const price = { amount, currencyCode, formattedPrice: '' };
  return { ...data, entity: { ...data.entity, id: `id-${index}`, price } };
};

const openWishlist = async (prices?: Price[]) => {
  const app = await startApp('ontime');
  const { id } = favouritesOf(app.consumer).wishlists[1];
  if (prices) app.backEnd.answers['GET collection/*/favorite'] = { data: prices.map(pricedAt) };
  await app.show(<FavoriteProductWishlistDetail listId={id} listName="Birthday" />);
  return app;
};

test('ticks add up to the cent, whatever their currency; they and the mode end with the screen', async () => {
  const app = await openWishlist([
    [0.1, 'USD'],
    [0.2, 'CAD'],
    [null, null],
    [50, 'USD'],
  ]);
  press('plan budget');
  expect(screen.getByRole('button', { name: 'Plan budget' })).toBeDisabled();
  for (const index of [0, 1, 2, 3, 3])
    fireEvent.press(screen.getAllByTestId('productSelectionToggle')[index]);
  expect(screen.getByText('3 items selected')).toBeTruthy();
  press('Plan budget');
  expect(app.navigator.params()).toEqual({
    totalAmountSelected: { amount: 0.3, formattedAmount: '$0.30' },
    hasMultipleCurrencies: true,
  });

  press('Close');
  press('plan budget');
  expect(screen.getByText('0 items selected')).toBeTruthy();
  screen.unmount();
  expect(getIsFavoritesInBudgetingMode(app.getState())).toBe(false);
  expect(app.find(GO_BACK)).toBeDefined();
});

test('going back arms the tooltip again, until it was dismissed three times', async () => {
  const app = await openWishlist();
  const armed = [];
  for (let visit = 0; visit < 3; visit++) {
    press('plan budget');
    await app.settle();
    press('Close');
    press('Back');
    await app.pass(500);
    armed.push(getShowFavoritesBudgetingTooltip(app.getState()));
  }
  expect(armed).toEqual([true, true, false]);
  expect([await AsyncStorage.getItem(COUNT), await AsyncStorage.getItem(MARK)]).toEqual([
    '2',
    'true',
  ]);
});

test.each([
  [4, ['1$2.5005 Mar', '2$2.5019 Mar', '3$2.5002 Apr', '4$2.5116 Apr']],
  [3, ['1$3.3305 Mar', '2$3.3319 Mar', '3$3.3502 Apr']],
  [0, []],
])('the payments on %i dates add up to the total', async (count, tiles) => {
  const app = await startApp('ontime');
  app.backEnd.answers[LIMIT] = {
    creditLimit: { amount: '500.00', currency: 'USD' },
    repaymentContract: { paymentDates: DATES.slice(0, count) },
  };
  await app.send(getCreditLimit());
  await app.show(
    <FavouritesPlanBudgetBottomSheet
      totalAmountSelected={{ amount: 10.01, formattedAmount: '$10.01' }}
    />,
  );
  const shown = screen.queryAllByTestId('possiblePayment');
  expect(shown).toHaveLength(count);
  tiles.forEach((text, index) => expect(shown[index]).toHaveTextContent(text));
  expect(screen.getByText('$500.00')).toBeTruthy();
});

test('a limit that failed is told until the sheet closes', async () => {
  const app = await startApp('ontime');
  await app.show(<FavouritesPlanBudgetBottomSheet />);
  await app.pass(1000);
  app.backEnd.fail(LIMIT, '500');
  await app.send(getCreditLimit());
  expect(screen.getByText(app.getState().creditLimit.errorMessage!)).toBeTruthy();
  press('Close');
  expect(app.getState().creditLimit.errorMessage).toBeNull();
});
