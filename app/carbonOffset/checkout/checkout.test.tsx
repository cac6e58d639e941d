import { fireEvent, screen } from '@testing-library/react-native';

import { openSystemBrowser } from '../../../platform/systemBrowser';
import { startApp } from '../../../test/startApp';
import { PENDING_PATCH_ORDER_POST, readMark } from '../marks';
import { CarbonOffsetPatchCheckoutScreen } from './CarbonOffsetPatchCheckoutScreen';

jest.mock('../../../platform/systemBrowser', () => ({ openSystemBrowser: jest.fn() }));

const payTwice = async (projectId: string) => {
  const app = await startApp('jordan');
  await app.show(<CarbonOffsetPatchCheckoutScreen projectId={projectId} />);
  fireEvent.changeText(screen.getByTestId('contributionAmount'), '2.3');
  fireEvent.press(screen.getByText('Make a payment'));
  fireEvent.press(screen.getByText('Make a payment'));
  await app.settle();
  return app;
};

test('one browser opens, with an order that a link cannot rewrite, and the screen waits for it', async () => {
  let close = () => {};
  jest.mocked(openSystemBrowser).mockReturnValue(new Promise(resolve => (close = resolve)));
  const app = await payTwice('x&total_price=1');

  expect(jest.mocked(openSystemBrowser).mock.calls).toEqual([
    [
      'http://localhost/carbon-offset/checkout?total_price=230&project_id=x%26total_price%3D1' +
        `&metadata[consumer_uuid]=${app.consumer.id}`,
    ],
  ]);
  expect(await readMark(PENDING_PATCH_ORDER_POST)).toBe(true);
  expect(app.navigator.current()).toBe('tabRoot');

  close();
  await app.settle();
  expect(app.navigator.current()).toBe('carbonOffsetScreen');
});

test('a phone without a browser is told so, and stays', async () => {
  jest.mocked(openSystemBrowser).mockRejectedValue(new Error('No matching browser activity'));
  const app = await payTwice('kelp');
  expect(app.find('QUEUE_TOAST')).toMatchObject({ message: { type: 'FAILURE' } });
  expect(app.navigator.current()).toBe('tabRoot');
});
