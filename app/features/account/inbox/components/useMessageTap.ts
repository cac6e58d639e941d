import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { useAppDispatch } from '#/core/state/hooks';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { setInboxMessageRead } from '../actions';
import type { InboxMessage } from '../types';

/** Marks the message read and opens what it points to. */
export const useMessageTap = ({ id, messageTemplate, cta, extraAttributes }: InboxMessage) => {
  const dispatch = useAppDispatch();
  const { productId, productName, storeId } = extraAttributes ?? {};
  return () => {
    amplitudeClient.logEventWithProps(analyticsEventNames.INBOX_MESSAGE_TAPPED, {
      messageTapped: true,
      messageTemplate,
      productId,
    });
    dispatch(setInboxMessageRead(id));
    if (cta?.url) openLinkingURL({ url: cta.url, storeId, productId, productName });
  };
};
