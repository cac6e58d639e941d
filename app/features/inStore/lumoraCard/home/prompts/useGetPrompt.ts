import { useState } from 'react';

import {
  useCashbackComingSoonPrompt,
  useGetLocationPermissionPrompt,
  useGetSamsungPayPrompt,
  useMembershipPrompt,
  usePinSetupPrompt,
} from './promptHooks';
import { type CardPrompt, Prompts } from './types';

const NONE: CardPrompt = { type: Prompts.None, shouldShow: false, dismiss: async () => {} };

/** The most urgent of the prompts that are due. */
export const useGetPrompt = (): CardPrompt => {
  const membership = useMembershipPrompt();
  const cashback = useCashbackComingSoonPrompt();
  const pin = usePinSetupPrompt();
  const samsungPay = useGetSamsungPayPrompt();
  const location = useGetLocationPermissionPrompt();

  // The location isn't asked for right after the wallet: it waits for the next visit.
  const [hadSamsungPay, setHadSamsungPay] = useState(false);
  if (samsungPay.shouldShow && !hadSamsungPay) setHadSamsungPay(true);

  const candidates = [membership, cashback, pin, samsungPay, hadSamsungPay ? NONE : location];
  return candidates.find(({ shouldShow }) => shouldShow) ?? NONE;
};
