import { cloneElement, type ReactElement } from 'react';

import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { openBankLink } from '#/platform/paying/bankLink';
import type { TokenConfig } from '#/platform/paying/bankLink.types';
import type { PlaidExitRecord, PlaidSuccessRecord } from '../types';

interface Props {
  tokenConfig: TokenConfig;
  onSuccess: (success: PlaidSuccessRecord) => void;
  onExit?: (exit: PlaidExitRecord) => void;
  /** The button that opens the flow. */
  children: ReactElement<{ onPress?: () => void; disabled?: boolean }>;
}

/** Makes its child open the linking service's flow, once there is a token and one flow at a time. */
export const PlaidLink = ({ tokenConfig, onSuccess, onExit, children }: Props) => {
  const [open] = useActOnce(async () => {
    const outcome = await openBankLink(tokenConfig);
    if ('success' in outcome) onSuccess(outcome.success);
    else onExit?.(outcome.exit);
  });
  return cloneElement(children, { onPress: open, disabled: !tokenConfig.token });
};
