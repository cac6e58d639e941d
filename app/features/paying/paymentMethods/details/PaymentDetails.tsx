import { useEffect } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { FundsNote } from '#/features/paying/bankAccounts/components/FundsNote';
import { getBankAccountsSaved } from '#/features/paying/bankAccounts/selectors';
import { getCards } from '#/features/paying/cards/selectors';
import { toFinancialInstrument } from '../cardTexts';
import { MethodsPage } from '../components/MethodsPage';
import type { SavedMethod } from '../types';
import { getAllowedActions } from './allowedActions';
import { PaymentDetailsActions } from './PaymentDetailsActions';
import { PaymentItem } from './PaymentItem';

interface Props extends SavedMethod {
  isApplePay?: boolean;
}

const WalletNote = () => (
  <View style={[s.bg_tertiary, s.br3, s.pa3, s.mt3]}>
    <LMText style={s.f6}>
      {`${t('cards.learnApplePayModal.text1', { repayment: t('repayment') })} ${t('cards.learnApplePayModal.text2')}`}
    </LMText>
  </View>
);

/** Follows the lists, which may be refreshed while the screen is open. */
const useCurrentMethod = ({ card, bankAccount, tindleTag }: SavedMethod): SavedMethod => {
  const cards = useAppSelector(getCards);
  const accounts = useAppSelector(getBankAccountsSaved);
  return {
    card: cards.find(({ token }) => token === card?.token) ?? card,
    bankAccount: accounts?.find(({ id }) => id === bankAccount?.id) ?? bankAccount,
    tindleTag,
  };
};

export const PaymentDetails = ({ isApplePay, ...opened }: Props) => {
  const method = useCurrentMethod(opened);
  const { card, bankAccount } = method;
  const allowed = useAppSelector(state => getAllowedActions(state, method), shallowEqual);

  useEffect(() => {
    if (!card) return;
    amplitudeClient.logEventWithProps(
      'Viewed Profile Payment Method Financial Instrument',
      toFinancialInstrument(card),
    );
  }, [card]);

  return (
    <MethodsPage
      titleId={bankAccount ? 'bankAccount.bankDetails.header' : 'payments.selectedMethod.title'}
    >
      <PaymentItem {...method} />
      {allowed.isPreferred ? (
        <LMText
          I18nId="bankAccount.bankDetails.preferredPaymentText"
          style={[s.f6, s.gray40, s.mb3]}
        />
      ) : null}
      <LineSeparator />
      <PaymentDetailsActions method={method} allowed={allowed} />
      {bankAccount ? <FundsNote style={s.mt3} /> : null}
      {isApplePay && !allowed.isPreferred ? <WalletNote /> : null}
    </MethodsPage>
  );
};
