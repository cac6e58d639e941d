import { memo } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { getShowPriceDropNotification } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { TrashIcon } from '#/core/icons/TrashIcon';
import { LmSwipeableRow } from '#/core/sharedComponents/cards/LmSwipeableRow';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { deleteInboxMessages } from '../actions';
import { MESSAGE_TYPE_SERVICE, PRICE_DROP_NOTIFICATION } from '../constants';
import type { InboxMessage } from '../types';
import { MessageRow } from './MessageRow';

/** A swipe deletes the message. Notices about orders and the account stay. */
export const SwipeableMessage = memo(function SwipeableMessage({
  message,
}: {
  message: InboxMessage;
}) {
  const dispatch = useAppDispatch();
  const showPriceDrops = useAppSelector(getShowPriceDropNotification);
  const { id, messageTemplate, extraAttributes, type } = message;
  const isHidden = messageTemplate === PRICE_DROP_NOTIFICATION && !showPriceDrops;

  const remove = () => {
    amplitudeClient.logEventWithProps('messageDismissed', {
      messageDismissed: true,
      messageTemplate,
      productId: extraAttributes?.productId,
    });
    dispatch(deleteInboxMessages([id]));
  };

  return (
    <LmSwipeableRow
      rowContent={isHidden ? null : <MessageRow message={message} />}
      buttonLabel={t('sharedComponents.numericKeypad.delete')}
      buttonColor={palette.accessory5}
      buttonContent={
        isHidden || type === MESSAGE_TYPE_SERVICE ? null : <TrashIcon style={{ width: 24 }} />
      }
      buttonOnPress={remove}
    />
  );
});
