import { render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { Text, View } from 'react-native';

import { setFlags } from '#/core/featureFlags/actions';
import { getIsOrderDetailRedesignEnabled } from '#/core/featureFlags/selectors';
import { LMSuspense } from '#/core/sharedComponents/containers/LMSuspense';
import { startSagas } from '#/test/sagaStore';
import type { ScreenProps } from './lazyScreen';
import type { GetOptions } from './presets';
import { byFlag, mainRoute } from './route';

const generation = (title: string) => {
  const Screen = ({ orderId }: { orderId: string }) => <Text>{`${title} ${orderId}`}</Text>;
  const load = jest.fn(async () => Screen);
  return { load, entry: mainRoute({ title }, load) };
};

const opened = (key: string) => ({ route: { key, params: { orderId: '7' } } }) as ScreenProps;

it('loads the generation that the flag chooses, and keeps it while it is open', async () => {
  const store = startSagas();
  const [newer, older] = [generation('newer'), generation('older')];
  const entry = byFlag(getIsOrderDetailRedesignEnabled, { on: newer.entry, off: older.entry });
  const titleOf = (key: string) => (entry.mainOptions as GetOptions)(opened(key)).title;
  const draw = (key: string) => (
    <View>
      <LMSuspense key={key}>{createElement<object>(entry.getComponent(), opened(key))}</LMSuspense>
    </View>
  );

  render(draw('first'));
  await screen.findByText('older 7');
  store.dispatch(setFlags({ 'order-detail-redesign': { enabled: true } }));
  screen.rerender(draw('first'));
  expect(screen.getByText('older 7')).toBeOnTheScreen();
  expect(titleOf('first')).toBe('older');
  expect(newer.load).not.toHaveBeenCalled();

  screen.rerender(draw('second'));
  await screen.findByText('newer 7');
  expect(titleOf('second')).toBe('newer');
});
