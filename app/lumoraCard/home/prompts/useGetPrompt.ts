import { useState } from 'react';

import * as rules from './promptRules';
import { type CardPrompt, Prompts } from './types';
import { usePrompt } from './usePrompt';

const NONE: CardPrompt = { type: Prompts.None, shouldShow: false, dismiss: async () => {} };

/** The most urgent of the prompts that are due. */
export const useGetPrompt = (): CardPrompt => {
  const membership = usePrompt(rules.membershipPrompt);
  const cashback = usePrompt(rules.cashbackComingSoonPrompt);
  const pin = usePrompt(rules.pinSetupPrompt);
  const samsungPay = usePrompt(rules.samsungPayPrompt);
  const location = usePrompt(rules.locationPermissionPrompt);

  // The location isn't asked for right after the wallet: it waits for the next visit.
  const [hadSamsungPay, setHadSamsungPay] = useState(false);
  if (samsungPay.shouldShow && !hadSamsungPay) setHadSamsungPay(true);

  const candidates = [membership, cashback, pin, samsungPay, hadSamsungPay ? NONE : location];
  return candidates.find(({ shouldShow }) => shouldShow) ?? NONE;
};
