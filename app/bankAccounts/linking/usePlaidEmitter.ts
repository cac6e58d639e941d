/*
 * Listens to bank-link events from within a component.
 */
import { useEffect } from 'react';

import { onBankLinkEvent } from '../../../platform/bankLink';
import type { PlaidEventListener } from '../../../platform/bankLink.types';

/**
 * Pass a stable function: a new one on each render runs the effect again.
 */
export const usePlaidEmitter = (listener: PlaidEventListener) =>
  useEffect(() => onBankLinkEvent(listener), [listener]);
