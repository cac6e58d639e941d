import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { ExclamationMarkIcon } from '#/core/icons/ExclamationMarkIcon';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import {
  getBankAccountsSaved,
  getHasUnlinkedAccount,
} from '#/features/paying/bankAccounts/selectors';
import { navigateToPaymentMethod } from '#/features/paying/cards/paymentNavigation/actions';
import { getCards, getErrorMessage, getIsPosting } from '#/features/paying/cards/selectors';
import type { CardRecord } from '#/features/paying/cards/types';
import { toFinancialInstrument } from '../cardTexts';
import { MethodsPage } from '../components/MethodsPage';
import { getIsFetchingMethods } from '../selectors';
import { useLoadMethods } from '../useLoadMethods';
import { PayDayBlock } from './PayDayBlock';
import { SavedMethodRows } from './SavedMethodRows';

const logViewedPaymentMethod = (cards: CardRecord[]) =>
  amplitudeClient.logEventWithProps('Viewed Profile Payment Method', {
    financialInstruments: cards.map(toFinancialInstrument),
  });

const UnlinkedNotice = () => (
  <View style={[s.flx_row, s.aic, s.mt3]}>
    <ExclamationMarkIcon style={{ width: 12 }} />
    <LMErrorText I18nId="bankAccount.error.unlinked.footer" style={[s.flx_i, s.f6, s.ml2, s.mb0]} />
  </View>
);

export const PaymentListContainer = () => {
  const dispatch = useAppDispatch();
  const cards = useAppSelector(getCards);
  const bankAccounts = useAppSelector(getBankAccountsSaved);
  const isPosting = useAppSelector(getIsPosting);
  const isFetching = useAppSelector(getIsFetchingMethods);
  const errorMessage = useAppSelector(getErrorMessage);
  const hasUnlinkedAccount = useAppSelector(getHasUnlinkedAccount);
  const entries = [...cards, ...(bankAccounts ?? [])];

  useFocusEffect(useLoadMethods());
  useEffect(() => logViewedPaymentMethod(cards), [cards]);

  const onAddNewPaymentMethod = () => dispatch(navigateToPaymentMethod());

  return (
    <MethodsPage
      titleId="consumer.profileTab.paymentSettings"
      // The bank accounts may be known already, and would seem to be all there is.
      isLoading={isPosting || (cards.length === 0 && isFetching)}
      button={
        <LMButton
          semiRounded
          buttonV2
          I18nId="payments.list.footer"
          onPress={onAddNewPaymentMethod}
          testID="addPaymentMethodButton"
        />
      }
    >
      <PayDayBlock />
      <SavedMethodRows entries={entries} />
      {errorMessage ? <LMErrorText style={[s.f6, s.mt3]}>{errorMessage}</LMErrorText> : null}
      {hasUnlinkedAccount ? <UnlinkedNotice /> : null}
    </MethodsPage>
  );
};
