import { useCallback, useEffect, useMemo, useState } from 'react';

import { getGhostCardFillrDebugModeEnabled } from '#/core/featureFlags/selectors';
import { getFullName } from '#/core/helpers/names';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { getNames } from '#/features/account/consumer/selectors';
import { NAME_ON_VIRTUAL_CARD } from '../constants';
import { mapCreditCardToFillrPayload } from '../formFill/ghostCardFillrUtils';
import type { VirtualCard } from '../formFill/types';
import { debugAlert } from './debugAlert';
import type { CardLogger, PaymentFormMark, ViewRef } from './types';
import type { useCardSites } from './useCardSites';

interface Options {
  view: ViewRef;
  virtualCard?: VirtualCard | null;
  usesOwnName: boolean;
  paymentForm?: PaymentFormMark;
  cardSites: ReturnType<typeof useCardSites>;
  /** A new one stands for a new merchant, card or amount. */
  logEvent: CardLogger;
}

const getOwnName = (state: RootState) => {
  const { givenNames, surname } = getNames(state);
  return getFullName(givenNames, undefined, surname);
};

/** Fills the card into the page and announces it, when it arrives and whenever it changes. */
export const useCardFill = ({
  view,
  virtualCard,
  usesOwnName,
  paymentForm,
  cardSites: { allowSite, isSure, getObstacle },
  logEvent,
}: Options) => {
  const isDebugging = useAppSelector(getGhostCardFillrDebugModeEnabled);
  const holderName = useAppSelector(state =>
    usesOwnName ? getOwnName(state) : NAME_ON_VIRTUAL_CARD,
  );

  const fill = useCallback(() => {
    if (!virtualCard || getObstacle()) return;
    view.current?.triggerFormFill(mapCreditCardToFillrPayload(virtualCard, holderName));
    if (isDebugging) debugAlert('Form fill triggered');
  }, [view, virtualCard, holderName, isDebugging, getObstacle]);

  const arrival = useMemo(
    () => (virtualCard ? { fill, logEvent } : undefined),
    [virtualCard, fill, logEvent],
  );
  const [dismissed, setDismissed] = useState<typeof arrival>();
  useEffect(() => {
    arrival?.fill();
    arrival?.logEvent('Viewed Creation Success Message');
  }, [arrival]);

  const fillForm = () => {
    fill();
    // The panel says why the form stays empty.
    if (getObstacle()) setDismissed(undefined);
  };
  const onFormFound = useEffectEvent(fillForm);
  // An iPhone may find a form before it is sure whose page that is on.
  useEffect(() => {
    if (paymentForm && isSure) onFormFound();
  }, [paymentForm, isSure]);

  return {
    apply: () => {
      allowSite();
      fillForm();
    },
    panel: {
      show: arrival !== undefined && arrival !== dismissed,
      onClosePress: () => setDismissed(arrival),
    },
  };
};
