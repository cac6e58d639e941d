import { t } from '#/core/i18n/I18n';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { BankAccountDisclaimer } from '#/features/paying/bankAccounts/components/BankAccountDisclaimer';
import type { CardRecord } from '#/features/paying/cards/types';
import { isPaymentMethodDisplayDisabled } from './selectionRules';
import type { Chooser } from './useChooser';

const CARD_KINDS: Partial<Record<string, string>> = {
  CREDIT: 'orders.paymentType.CREDIT',
  DEBIT: 'orders.paymentType.DEBIT',
  PREPAID: 'orders.paymentType.PREPAID',
};

const blockedCardText = ({ issuingBank = '', creditCardType = '' }: CardRecord) =>
  t('orders.errorMessage.blockedCardPayment', {
    issuingBank,
    paymentMethod: t(CARD_KINDS[creditCardType] ?? 'orders.paymentType.paymentMethod'),
  });

const note = [s.f6, s.gray40, s.mb3];

/** Why a method can't be used, and what choosing a bank account agrees to. */
export const MethodNotes = ({ chooser }: { chooser: Chooser }) => {
  const { selection, wallet, card, cards, orderPaymentType } = chooser;
  return (
    <>
      {wallet.isUnsupported && selection.isApplePay ? (
        <LMText I18nId="payments.container.issueText" style={[s.f6, s.mb3]} />
      ) : null}
      {!chooser.isBankEligible && chooser.accounts.length > 0 ? (
        <LMText I18nId="orders.bankAccountDisallowed" style={note} />
      ) : null}
      {card && !card.allowed ? (
        <LMErrorText style={[s.f6, s.mb3]}>{blockedCardText(card)}</LMErrorText>
      ) : null}
      {selection.bankAccountId === null ? null : (
        <BankAccountDisclaimer numberMask={chooser.account?.numberMask ?? '0000'} style={s.mb3} />
      )}
      {cards.some(listed => isPaymentMethodDisplayDisabled(orderPaymentType, listed)) ? (
        <LMText I18nId="payments.container.onlyDebitAccepted" style={note} />
      ) : null}
    </>
  );
};
