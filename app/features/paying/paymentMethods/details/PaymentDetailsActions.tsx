import { Fragment } from 'react';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { useAppStore } from '#/core/state/hooks';
import { listReportCards } from '#/features/paying/cards/actions';
import { ActionRow } from '#/features/paying/cards/components/ActionRow';
import type { SavedMethod } from '../types';
import { type AllowedActions, getRemovalRefusal } from './allowedActions';

interface Props {
  method: SavedMethod;
  allowed: AllowedActions;
}

export const PaymentDetailsActions = ({ method, allowed }: Props) => {
  const store = useAppStore();
  const { card, bankAccount } = method;

  const setPreferred = () =>
    NavigationService.navigate('preferredPaymentMethodBottomSheet', method);

  const remove = () => {
    const refusal = getRemovalRefusal(store.getState(), method);
    if (refusal) NavigationService.navigate(refusal);
    else NavigationService.navigate('removePaymentMethodBottomSheet', method);
  };

  const report = () => {
    store.dispatch(listReportCards(card?.token));
    amplitudeClient.logEvent('Report Lost And Stolen Card Button Click');
  };

  const relink = () => {
    if (bankAccount) NavigationService.navigate('updateBankAccountBottomSheet', { bankAccount });
  };

  const entries = [
    [allowed.setPreferred, 'bankAccount.bankDetails.action.setPreferred', setPreferred],
    [allowed.remove, 'bankAccount.bankDetails.action.removePayment', remove],
    [allowed.report, 'payments.list.footer2', report],
    [allowed.relink, 'bankAccount.bankDetails.action.relink', relink],
  ] as const;

  return (
    <View>
      {entries
        .filter(([isAllowed]) => isAllowed)
        .map(([, I18nId, onPress], index) => (
          <Fragment key={I18nId}>
            {index > 0 ? <LineSeparator /> : null}
            <ActionRow I18nId={I18nId} onPress={onPress} />
          </Fragment>
        ))}
      {allowed.report ? <LineSeparator /> : null}
    </View>
  );
};
