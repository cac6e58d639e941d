import type { ReactNode } from 'react';

import type { PositionMap } from '#/core/state/positionMap';
import type { BankAccountId } from '#/features/paying/bankAccounts/types';
import type { OrderPaymentMethod } from '../../answers';
import type { PaymentType } from '../../orderEnums';
import type { PaymentMethodChoice } from '../types';

export type ChooserRoute =
  | 'orderChangePaymentMethod'
  | 'orderPaymentMain'
  | 'orderConsumerLendingPayment'
  | 'agreementChangePaymentMethod';

export interface CurrentMethod {
  paymentMethod: OrderPaymentMethod['method'];
  /** The card's token, or the id of the bank account or the Tindle Pay method. */
  paymentMethodId?: string | number | null;
}

export interface ChooserProps extends CurrentMethod {
  /** Above the methods. */
  children?: ReactNode;
  /** Of the screen that it stands on. */
  routeName: ChooserRoute;
  /** Where that screen was opened from, for analytics. */
  navigateFrom?: string;
  confirmAction: (choice: PaymentMethodChoice) => void;
  /** Wallet pay is offered where it may only pay now, too. */
  showApplePayPayNow?: boolean;
  buttonDisabledUntilSelectionChanges?: boolean;
  /** The screen shows its failure: the card form doesn't take the focus. */
  showFailureModal?: boolean;
  orderPaymentType?: PaymentType;
  /** The card schemes that the order takes, where it names any. */
  supportedCardTypes?: PositionMap<string>;
  /** For an action that neither the card slice nor the order slice knows of. */
  isPosting?: boolean;
}

/** At most one of the four is set. */
export interface Selection {
  cardToken: string | null;
  bankAccountId: BankAccountId | null;
  isApplePay: boolean;
  isTindlePay: boolean;
}
