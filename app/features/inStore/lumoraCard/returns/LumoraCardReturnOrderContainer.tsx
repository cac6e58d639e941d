import { useEffect, useState } from 'react';

import { useCardAmplitudeEvent } from '#/core/analytics/useCardAmplitudeEvent';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useAppDispatch } from '#/core/state/hooks';
import { orderRefundAdvice } from '#/features/paying/orders/state/extraActions';
import type { OrderId } from '#/features/paying/orders/types';
import { showWalletToPayInStore } from '../actions';
import { LumoraCardReturnSuccess } from './LumoraCardReturnSuccess';
import { ReturnStart } from './ReturnStart';

interface Props {
  /** The order that is returned, where the return began at one. */
  orderId?: OrderId;
  /** The order that closing the success view leads to. */
  order?: { id: OrderId };
}

const IN_STORE = { category: 'Instore' };

/** The wallet covers the screen by then. */
const SUCCESS_DELAY = 1000;

export const LumoraCardReturnOrderContainer = ({ orderId, order }: Props) => {
  const dispatch = useAppDispatch();
  const logEvent = useCardAmplitudeEvent({ name: 'Started Return Purchase', properties: IN_STORE });
  const [stage, setStage] = useState<'start' | 'presenting' | 'success'>('start');

  const [startReturn] = useActOnce(() => {
    if (orderId) dispatch(orderRefundAdvice(orderId));
    logEvent({ name: 'Finished Return Purchase', properties: IN_STORE });
    setStage('presenting');
    dispatch(showWalletToPayInStore());
  }, stage !== 'start');

  useEffect(() => {
    if (stage !== 'presenting') return undefined;
    const timer = setTimeout(() => setStage('success'), SUCCESS_DELAY);
    return () => clearTimeout(timer);
  }, [stage]);

  return stage === 'success' ? (
    <LumoraCardReturnSuccess order={order} />
  ) : (
    <ReturnStart onReturn={startReturn} />
  );
};
