import {
  ACH_BANK_ACCOUNT_METHOD_TYPE,
  TINDLE_PAY_METHOD_TYPE,
} from '#/core/constants/bankAccounts';
import { getRemoveTindlePaymentEnabled, getReportCardEnabled } from '#/core/featureFlags/selectors';
import type { RootState } from '#/core/state/types';
import { getIsApplePayPreferredPaymentMethod } from '#/features/paying/applePay/selectors';
import { isUnlinked } from '#/features/paying/bankAccounts/records';
import { getBankAccountsSaved } from '#/features/paying/bankAccounts/selectors';
import { getCards, getIsCreditCardPreferred, hasCards } from '#/features/paying/cards/selectors';
import { getIsTindlePayPreferredPaymentMethod } from '#/features/paying/tindlePay/selectors';
import { getConsumersPreferredKind } from '../selectors';
import type { SavedMethod } from '../types';

export interface AllowedActions {
  /** The screen says that it is the preferred method. */
  isPreferred: boolean;
  setPreferred?: boolean;
  remove?: boolean;
  report?: boolean;
  relink?: boolean;
}

/** What may be done with a method in its present state. */
export const getAllowedActions = (
  state: RootState,
  { card, bankAccount, tindleTag }: SavedMethod,
): AllowedActions => {
  const consumersKind = getConsumersPreferredKind(state);
  if (card) {
    const isPreferred = getIsCreditCardPreferred(state) && card.preferred;
    const report = getReportCardEnabled(state);
    return { isPreferred, setPreferred: !isPreferred, remove: !isPreferred, report };
  }
  if (bankAccount) {
    const pays = consumersKind === ACH_BANK_ACCOUNT_METHOD_TYPE && bankAccount.preferred;
    const isLinked = bankAccount.status === 'LINKED';
    return {
      isPreferred: pays && isLinked,
      setPreferred: !pays && isLinked,
      remove: !pays,
      relink: isUnlinked(bankAccount),
    };
  }
  if (tindleTag) {
    const isPreferred = getIsTindlePayPreferredPaymentMethod(state);
    const isInUse = isPreferred || consumersKind === TINDLE_PAY_METHOD_TYPE;
    const remove = !isInUse && hasCards(state) && getRemoveTindlePaymentEnabled(state);
    return { isPreferred, setPreferred: !isPreferred, remove };
  }
  const isPreferred = getIsApplePayPreferredPaymentMethod(state);
  return { isPreferred, setPreferred: !isPreferred };
};

/** The sheet that says why a method has to stay, where the app knows that without asking. */
export const getRemovalRefusal = (state: RootState, { card, bankAccount }: SavedMethod) => {
  if (card && getCards(state).length <= 1 && getBankAccountsSaved(state)?.length)
    return 'removePaymentMethodFailureCardBottomSheet';
  if (bankAccount && bankAccount.numOfActiveOrders > 0)
    return 'removePaymentMethodFailureBottomSheet';
  return null;
};
