import { act } from '@testing-library/react-native';
import { type ComponentType, useSyncExternalStore } from 'react';

import { type OrderKind, seededOrderId } from '#/backend/state/orders/seeds/kinds';
import type { OrderScreenProps } from '#/features/paying/orders/detail/screen/types';
import { OrderContainerNew } from '#/features/paying/orders/detail/v1/OrderContainerNew';
import { OrderContainerNewV2 } from '#/features/paying/orders/detail/v2/OrderContainerNewV2';
import type { RunningApp } from './startApp';

type Params = Omit<OrderScreenProps, 'navigation'>;

export const GENERATIONS = { older: OrderContainerNew, newest: OrderContainerNewV2 };

/** Draws a seeded order on a route whose params live as the navigator's do. */
export const showOrder = async (
  app: RunningApp,
  kind: OrderKind,
  first: Partial<Params> = {},
  Screen: ComponentType<OrderScreenProps> = OrderContainerNewV2,
) => {
  const idOf = (seed: OrderKind) => seededOrderId(app.consumer, seed);
  const listeners = new Map<string, () => void>();
  let params: Params = { orderId: idOf(kind), ...first };
  let redraw = () => {};
  const replaceParams = (next: Params) => {
    params = next;
    redraw();
  };
  const navigation = {
    setParams: (changes: object) => replaceParams({ ...params, ...changes }),
    addListener: (event: string, listener: () => void) => {
      listeners.set(event, listener);
      return () => listeners.delete(event);
    },
  } as unknown as OrderScreenProps['navigation'];

  const subscribe = (listener: () => void) => {
    redraw = listener;
    return () => {};
  };
  const Route = () => {
    const shown = useSyncExternalStore(subscribe, () => params);
    return <Screen {...shown} navigation={navigation} />;
  };
  await app.show(<Route />);

  return {
    id: idOf(kind),
    params: () => params,
    /** As a link does while the screen is open. */
    open: async (next: OrderKind) => {
      await act(async () => replaceParams({ orderId: String(idOf(next)) }));
      await app.settle();
    },
    leave: async () => {
      listeners.get('beforeRemove')?.();
      await app.settle();
    },
  };
};
