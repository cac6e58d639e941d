export enum Prompts {
  None,
  SamsungPay,
  LocationPermission,
  CashbackComingSoon,
  Membership,
  PinSetup,
}

export interface CardPrompt {
  type: Prompts;
  shouldShow: boolean;
  /** Stores the prompt's mark, then lowers it. */
  dismiss: () => Promise<void>;
}
