import type { ComponentType } from 'react';

import { useOnLeave } from '#/core/navigation/useOnLeave';
import { useAppDispatch } from '#/core/state/hooks';
import { clearOrder } from '../../actions';
import type { OrderScreenProps } from './types';

/** A link or a message may open another order on the same screen: nothing that was held for the first one stays. */
export const perOrder = (Order: ComponentType<OrderScreenProps>) =>
  function OrderScreen(props: OrderScreenProps) {
    const dispatch = useAppDispatch();
    // The current order narrows the card brands that the whole app accepts.
    useOnLeave(props.navigation, () => dispatch(clearOrder()));
    return props.orderId ? <Order key={props.orderId} {...props} /> : null;
  };
