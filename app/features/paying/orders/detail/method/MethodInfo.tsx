/*
 * Chooses how a payment method is drawn: a fixed text when there is none, BankInfo for an ACH bank
 * account and CardInfo for the rest.
 */
import { ACH_BANK_ACCOUNT_METHOD_TYPE } from '#/core/constants/bankAccounts';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { OrderPaymentMethod } from '../../answers';
import { outlined } from '../screen/styles';
import { BankInfo } from './BankInfo';
import { CardInfo } from './CardInfo';

interface Props {
  method?: OrderPaymentMethod | null;
  isDetailed?: boolean;
  isUnlinked?: boolean;
}

/**
 * Shared with MethodFrame, which lays it on the element around MethodInfo; the pieces drawn here
 * bring no row of their own.
 */
export const methodRow = [s.flx_row, s.aic, s.ph3, s.pv2, s.minh3, outlined];

/** Names what an order or an agreement is charged to. It stands in a row. */
export const MethodInfo = ({ method, isDetailed, isUnlinked }: Props) => {
  if (!method) return <LMText I18nId="orderCardInfo.noPaymentDetails" style={[s.f5, s.b]} />;
  if (method.method === ACH_BANK_ACCOUNT_METHOD_TYPE) {
    // A caller that leaves isUnlinked out gets the valid look, since undefined is negated to true.
    return <BankInfo paymentMethod={method} isValid={!isUnlinked} />;
  }
  return <CardInfo paymentMethod={method} isDetailed={isDetailed} />;
};
