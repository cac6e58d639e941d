import { fireEvent, screen, within } from '@testing-library/react-native';

import { environment } from '#/core/config/environment';
import { recordedCalls } from '#/platform/measuring/calls.web';
import { showAlert } from '#/platform/system/alert';
import { startApp } from '#/test/startApp';
import { CodepushList } from './CodepushList';

jest.mock('#/platform/system/alert');

const BUILDS = 'GET document-store/codepushPullrequests';

afterEach(() => jest.restoreAllMocks());

const numbers = () => screen.queryAllByText(/^#/).map(({ children }) => children[0]);

test('a consumer’s build neither lists nor asks for builds', async () => {
  jest.replaceProperty(environment, 'isDev', false);
  const app = await startApp('jordan');
  await app.show(<CodepushList />);
  expect(app.backEnd.callsOf(BUILDS)).toHaveLength(0);
  expect(screen.queryByText('Install')).toBeNull();
});

test.each([
  ['', ['#1241', '#1236', '#1219', '#1203', '#1188', '#987']],
  ['123', ['#1236']],
  ['WISHLISTS', ['#1188']],
])('the search "%s" lists %j', async (text, found) => {
  const app = await startApp('jordan');
  await app.show(<CodepushList />);
  fireEvent.changeText(screen.getByLabelText('Search'), text);
  expect(numbers()).toEqual(found);
});

test('a failed install is noted for the crash reports, and cannot be pressed again', async () => {
  const app = await startApp('jordan');
  await app.show(<CodepushList />);
  const row = within(screen.getByTestId('pullRequest-987'));
  fireEvent.press(row.getByText('Install'));
  await app.settle();
  expect(recordedCalls('crashLog').at(-1)?.details).toEqual([
    'Codepush install error',
    'Try a bolder type scale on the order screens',
  ]);
  expect(row.queryByText('Install')).toBeNull();
});

test('a failed read is told in an alert', async () => {
  const app = await startApp('jordan');
  app.backEnd.fail(BUILDS, 'no connection');
  await app.show(<CodepushList />);
  expect(showAlert).toHaveBeenCalledWith('TypeError', 'Network request failed');
  expect(numbers()).toEqual([]);
});
