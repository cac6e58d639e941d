import { fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '#/test/startApp';
import { CategoriesMenuScreen } from './CategoriesMenuScreen';

test('categories that failed to load can be asked for again', async () => {
  const app = await startApp('jordan', { signedOut: true });
  app.backEnd.fail('GET navigation_items', '500');
  await app.logIn();
  await app.show(<CategoriesMenuScreen />);
  expect(screen.getByText("Sorry, we couldn't process your request")).toBeTruthy();

  app.backEnd.mend();
  fireEvent.press(screen.getByText('Try again'));
  await app.settle();
  expect(screen.getByText('Women')).toBeTruthy();
  expect(screen.queryByText('Try again')).toBeNull();
});
