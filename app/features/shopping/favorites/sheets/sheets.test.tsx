import { act, fireEvent, screen } from '@testing-library/react-native';

import { favouritesOf } from '#/backend/state/shopping/favourites';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getCurrentSnackBar } from '#/core/sharedComponents/snackBar/selectors';
import { QUEUE_TOAST } from '#/core/sharedComponents/toast/actions';
import { screenNavigation } from '#/test/screenNavigation';
import { type RunningApp, startApp } from '#/test/startApp';
import { addFavoriteRequest } from '../actions';
import { getFavoriteProduct } from '../selectors';
import { createWishlist } from '../wishlists/wishlistCalls';
import { AddFavoriteToWishlistBottomSheet } from './AddFavoriteToWishlistBottomSheet';
import { CreateWishlistBottomSheet } from './CreateWishlistBottomSheet';
import { DeleteWishlistBottomSheet } from './DeleteWishlistBottomSheet';

const product = { id: 'product-20002-9' };
const navigation = screenNavigation(jest.fn());

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const type = (name: string) => fireEvent.changeText(screen.getByLabelText('List name'), name);
const lastToast = (app: RunningApp) => Object(app.find(QUEUE_TOAST)).message;
const listsHolding = (app: RunningApp) =>
  favouritesOf(app.consumer)
    .wishlists.filter(list => list.products.some(({ id }) => id === product.id))
    .map(({ name }) => name);

describe('choosing a list', () => {
  const open = async () => {
    const app = await startApp('jordan');
    await app.send(addFavoriteRequest(product, 'PRODUCT'));
    await app.show(
      <AddFavoriteToWishlistBottomSheet navigation={navigation} type="PRODUCT" entity={product} />,
    );
    return app;
  };

  test.each([
    [/My Favorites/, [null]],
    [/Birthday/, ['Birthday']],
  ])('%s leaves the product in %j, and closes once', async (name, lists) => {
    const app = await open();
    fireEvent.press(button(name));
    await app.pass(1000);
    expect(listsHolding(app)).toEqual(lists);
    expect(getFavoriteProduct(product)(app.getState())).toBeDefined();
    expect(app.find(QUEUE_TOAST)).toBeUndefined();
    expect(navigation.goBack).toHaveBeenCalledTimes(1);
  });

  test('a refusal is told, and the product stays in the default list', async () => {
    const app = await open();
    app.backEnd.fail('POST collection/*/favorite', '500');
    fireEvent.press(button(/Birthday/));
    expect(button('Create list')).toBeDisabled();
    await app.pass(1000);
    expect(listsHolding(app)).toEqual([null]);
    expect(lastToast(app)).toMatchObject({ type: 'FAILURE' });
    expect(navigation.goBack).toHaveBeenCalledTimes(1);
  });

  test('a new list gets the product after the sheet has gone, and its toast opens it', async () => {
    const app = await open();
    fireEvent.press(button('Create list'));
    const creating = createWishlist('Summer');
    await app.settle();
    const list = await creating;
    await act(async () => Object(app.navigator.params()).onCreateWishlist(list));
    screen.unmount();
    await app.pass(1000);
    expect(listsHolding(app)).toEqual(['Summer']);
    expect(getFavoriteProduct(product)(app.getState())?.collectionId).toBe(list.id);
    lastToast(app).onCtaPress();
    expect(app.navigator.params()).toEqual({
      listId: list.id,
      listName: 'Summer',
      isDefault: false,
    });
  });
});

describe('naming a list', () => {
  test('a name has 2 to 49 characters, and a double tap makes one list', async () => {
    const app = await startApp('jordan');
    const onCreateWishlist = jest.fn();
    await app.show(<CreateWishlistBottomSheet {...{ navigation, onCreateWishlist }} />);
    const isTaken = (length: number) => {
      type('x'.repeat(length));
      return !button('Create list').props.accessibilityState.disabled;
    };
    expect([1, 2, 49, 50].map(isTaken)).toEqual([false, true, true, false]);

    type('birthday');
    fireEvent.press(button('Create list'));
    fireEvent.press(button('Create list'));
    await app.pass(1000);
    expect(onCreateWishlist.mock.calls).toMatchObject([[{ name: 'birthday' }]]);
    expect(navigation.goBack).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['Birthday', undefined, /should be unique/],
    ['Summer', 'GET favorite/v1/collection', /not able to create/],
    ['Summer', 'POST favorite/v1/collection', /not able to create/],
  ])('"%s" with %s failing keeps the sheet open for another try', async (name, call, message) => {
    const app = await startApp('jordan');
    await app.show(<CreateWishlistBottomSheet navigation={navigation} />);
    if (call) app.backEnd.fail(call, '500');
    type(name);
    fireEvent.press(button('Create list'));
    await app.pass(1000);
    expect(getCurrentSnackBar(app.getState())?.message).toMatch(message);
    expect(navigation.goBack).not.toHaveBeenCalled();

    app.backEnd.mend();
    type('Winter');
    fireEvent.press(button('Create list'));
    await app.pass(1000);
    expect(favouritesOf(app.consumer).wishlists.at(-1)?.name).toBe('Winter');
  });
});

describe.each([
  ['a rename', 'PATCH collection/*', 'Save', CreateWishlistBottomSheet],
  ['a delete', 'DELETE collection/*', 'Delete list', DeleteWishlistBottomSheet],
])('the slow answer to %s', (_what, call, label, Sheet) => {
  test.each([
    ['leads on from the sheets of the list', false],
    ['leaves a consumer who has moved on where they are', true],
  ])('%s', async (_outcome, hasMovedOn) => {
    const app = await startApp('jordan');
    const list = { listId: favouritesOf(app.consumer).wishlists[1].id, listName: 'Presents' };
    NavigationService.navigate('manageWishlistBottomSheet', list);
    await app.show(<Sheet {...{ ...list, navigation, editMode: true }} />);
    const release = app.backEnd.hold(call);
    fireEvent.press(button(label));
    await app.settle();
    if (hasMovedOn) NavigationService.navigate('inboxNotifications');
    const before = app.navigator.current();
    release();
    await app.pass(1000);
    expect(app.backEnd.callsOf(call)).toHaveLength(1);
    expect(app.navigator.current() === before).toBe(hasMovedOn);
  });
});

test('a delete that fails is sent once, told, and closes both sheets', async () => {
  const app = await startApp('jordan');
  const closeManageWishlistSheet = jest.fn();
  app.backEnd.fail('DELETE collection/*', '500');
  await app.show(
    <DeleteWishlistBottomSheet
      listId="1"
      listName="A"
      {...{ navigation, closeManageWishlistSheet }}
    />,
  );
  fireEvent.press(button('Delete list'));
  fireEvent.press(button('Delete list'));
  await app.pass(1000);
  expect(app.backEnd.callsOf('DELETE collection/*')).toHaveLength(1);
  expect(lastToast(app).content).toMatch(/not able to delete/);
  expect(closeManageWishlistSheet).toHaveBeenCalledTimes(1);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});
