import { Fragment } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { amplitudeClient } from '../../analytics/facade';
import { listReportCards } from '../../cards/actions';
import { ChevronIconThin } from '../../icons/ChevronIconThin';
import { NavigationService } from '../../navigation/NavigationService';
import { LineSeparator } from '../../sharedComponents/rows/LineSeparator';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppStore } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s, sizes } from '../../styles/tachyons';
import type { SavedMethod } from '../types';
import { getRemovalRefusal, type Offers } from './offers';

interface Props {
  method: SavedMethod;
  offers: Offers;
}

export const PaymentDetailsActions = ({ method, offers }: Props) => {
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
    [offers.setPreferred, 'bankAccount.bankDetails.action.setPreferred', setPreferred],
    [offers.remove, 'bankAccount.bankDetails.action.removePayment', remove],
    [offers.report, 'payments.list.footer2', report],
    [offers.relink, 'bankAccount.bankDetails.action.relink', relink],
  ] as const;

  return (
    <View>
      {entries
        .filter(([isOffered]) => isOffered)
        .map(([, I18nId, onPress], index) => (
          <Fragment key={I18nId}>
            {index > 0 ? <LineSeparator /> : null}
            <TouchableOpacity
              accessibilityRole="button"
              activeOpacity={0.5}
              onPress={onPress}
              style={[s.flx_row, s.aic, s.minh3]}
            >
              <LMText I18nId={I18nId} style={[s.flx_i, s.f5, s.mr2]} />
              <ChevronIconThin color={palette.gray70} size={sizes.h1} />
            </TouchableOpacity>
          </Fragment>
        ))}
      {offers.report ? <LineSeparator /> : null}
    </View>
  );
};
