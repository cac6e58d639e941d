import { useEffect } from 'react';

import { onBankLinkEvent } from '#/platform/paying/bankLink';
import type { PlaidEventListener } from '#/platform/paying/bankLink.types';

export const usePlaidEmitter = (listener: PlaidEventListener) =>
  useEffect(() => onBankLinkEvent(listener), [listener]);
