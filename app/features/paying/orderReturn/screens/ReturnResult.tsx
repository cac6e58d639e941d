import { useEffect, useState } from 'react';

import { useViewEvent } from '#/core/analytics/useViewEvent';
import { StepButton } from '#/core/sharedComponents/buttons/StepButton';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { OutcomeMark } from '#/core/sharedComponents/panels/OutcomeMark';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { getStore } from '#/core/state/storeHolder';
import { s } from '#/core/styles/tachyons';
import { useReturnToOrder } from '#/features/paying/orders/detail/useReturnToOrder';
import type { OrderId } from '#/features/paying/orders/types';
import { resetOrderReturnRequest } from '../actions';
import { ReturnHelp } from '../components/ReturnHelp';
import { getResultVariants } from '../getResultVariants';

export const ReturnResult = ({ orderId }: { orderId: OrderId }) => {
  useViewEvent('Viewed Returning by mail result - V2');
  const dispatch = useAppDispatch();
  const returnToOrder = useReturnToOrder(orderId);
  // Read once: the reset would empty the screen while it slides out.
  const [variants] = useState(() => getResultVariants(getStore().getState()));
  // However the screen is left, its outcome must not show beside that of the next return.
  useEffect(() => () => void dispatch(resetOrderReturnRequest()), [dispatch]);

  const close = () => {
    dispatch(resetOrderReturnRequest());
    returnToOrder();
  };

  return variants.map(({ outcome, titleId, paragraphs, help, buttonId }) => (
    <StepPage
      key={titleId}
      picture={<OutcomeMark outcome={outcome} />}
      titleId={titleId}
      button={<StepButton I18nId={buttonId} onPress={close} />}
    >
      {paragraphs.map(paragraph => (
        <LMText key={paragraph} style={[s.f5, s.mb3]}>
          {paragraph}
        </LMText>
      ))}
      {help ? <ReturnHelp {...help} /> : null}
    </StepPage>
  ));
};
