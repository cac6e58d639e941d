import { fireEvent, screen } from '@testing-library/react-native';

import { readMark } from '#/core/helpers/marks';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { openSystemBrowser } from '#/platform/pages/systemBrowser';
import { startApp } from '#/test/startApp';
import { PATCH_ORDER_PAYER, PENDING_PATCH_ORDER_POST } from '../marks';
import { CarbonOffsetPatchCheckoutScreen } from './CarbonOffsetPatchCheckoutScreen';

jest.mock('#/platform/pages/systemBrowser', () => ({ openSystemBrowser: jest.fn() }));
jest.mock('#/features/service/links/openUrl');

const navigationWith = (hasFocus: boolean) =>
  ({ isFocused: () => hasFocus }) as ScreenProps['navigation'];

const payTwice = async (projectId: string, hasFocus = true) => {
  const app = await startApp('jordan');
  await app.show(
    <CarbonOffsetPatchCheckoutScreen navigation={navigationWith(hasFocus)} projectId={projectId} />,
  );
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
  expect(await readMark(PENDING_PATCH_ORDER_POST)).toBe('true');
  expect(await readMark(PATCH_ORDER_PAYER)).toBe(app.consumer.id);
  expect(app.navigator.current()).toBe('tabRoot');

  close();
  await app.settle();
  expect(app.navigator.current()).toBe('carbonOffsetScreen');
});

test('a browser that is closed after a sign-out or a link opens nothing over their screen', async () => {
  jest.mocked(openSystemBrowser).mockResolvedValue();
  const app = await payTwice('kelp', false);
  expect(openSystemBrowser).toHaveBeenCalled();
  expect(app.navigator.current()).toBe('tabRoot');
});

test('the terms lead to the privacy policy of the consumer’s country', async () => {
  const app = await startApp('emma');
  await app.show(<CarbonOffsetPatchCheckoutScreen navigation={navigationWith(true)} />);
  fireEvent.press(await screen.findByText('see our privacy policy here.'));
  expect(jest.mocked(openLinkingURL).mock.lastCall?.[0].url).toMatch(
    /varnel.*en-GB\/privacy-policy/,
  );
});

test('a phone without a browser is told so, and stays', async () => {
  jest.mocked(openSystemBrowser).mockRejectedValue(new Error('No matching browser activity'));
  const app = await payTwice('kelp');
  expect(app.find('QUEUE_TOAST')).toMatchObject({ message: { type: 'FAILURE' } });
  expect(app.navigator.current()).toBe('tabRoot');
});
