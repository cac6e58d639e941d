import type { StyleProp, ViewStyle } from 'react-native';

import { analyticsEventNames } from '../../analytics/eventNames';
import { amplitudeClient } from '../../analytics/facade';
import { getIsApplePayPreferredPaymentMethod } from '../../applePay/selectors';
import { getPreferredPaymentMethod } from '../../cards/getPreferredPaymentMethod';
import { getDefaultCard } from '../../cards/selectors';
import { getAllowTindleInStore, getIsDirectToWalletEnabled } from '../../featureFlags/selectors';
import { showWalletToPayInStore } from '../../lumoraCard/actions';
import { getIsLumoraCardAdded } from '../../lumoraCard/selectors';
import { getActiveLumoraCardName } from '../../membership/activeMemberSelectors';
import { NavigationService } from '../../navigation/NavigationService';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { useActOnce } from '../../sharedComponents/buttons/useActOnce';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import type { RootState } from '../../state/types';
import { createPreApproval } from '../actions';
import { getIsPreApprovalActive } from '../selectors';
import { payButtonText, type PayTextKey } from './payButtonText';

interface Props {
  loading: boolean;
  disabled: boolean;
  payButtonTextSelector: PayTextKey;
  style?: StyleProp<ViewStyle>;
}

const getIsMethodUnsupported = (state: RootState) =>
  (getIsApplePayPreferredPaymentMethod(state) && getIsDirectToWalletEnabled(state)) ||
  (getPreferredPaymentMethod(state) === 'TINDLE_PAY' && !getAllowTindleInStore(state));

export const InStorePayButton = ({ loading, disabled, payButtonTextSelector, style }: Props) => {
  const dispatch = useAppDispatch();
  const cardName = useAppSelector(getActiveLumoraCardName);
  // Wallet pay counts as preferred only while it can be used.
  const method = useAppSelector(getPreferredPaymentMethod);
  const hasCard = useAppSelector(state => Boolean(getDefaultCard(state)));
  const isReadyToTap = useAppSelector(
    state => getIsPreApprovalActive(state) && getIsLumoraCardAdded(state),
  );
  const isUnsupported = useAppSelector(getIsMethodUnsupported);

  const [pay, isBusy] = useActOnce(() => {
    amplitudeClient.logEvent(analyticsEventNames.STARTED_PURCHASE_IN_STORE_CLICK);
    if (isReadyToTap) dispatch(showWalletToPayInStore());
    else if (hasCard || method === 'APPLE_PAY') dispatch(createPreApproval(method));
    else NavigationService.navigate('lumoraCardPaymentList');
  }, loading);

  return (
    <LMButton
      type="primary-dark"
      semiRounded
      onPress={pay}
      loading={isBusy}
      disabled={disabled || isUnsupported || isBusy}
      style={style}
      testID="inStorePayButton"
    >
      {payButtonText(payButtonTextSelector, cardName)}
    </LMButton>
  );
};
