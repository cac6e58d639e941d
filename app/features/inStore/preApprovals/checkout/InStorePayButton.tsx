import type { StyleProp, ViewStyle } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getAllowTindleInStore, getIsDirectToWalletEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { showWalletToPayInStore } from '#/features/inStore/lumoraCard/actions';
import { getIsLumoraCardAdded } from '#/features/inStore/lumoraCard/selectors';
import { getIsApplePayPreferredPaymentMethod } from '#/features/paying/applePay/selectors';
import { getPreferredPaymentMethod } from '#/features/paying/cards/getPreferredPaymentMethod';
import { getDefaultCard } from '#/features/paying/cards/selectors';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import { createPreApproval, initiateGetPreApprovalSummaryFlow } from '../actions';
import { getCurrentPreApprovalSummary, getIsPreApprovalActive } from '../selectors';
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
  const hasTerms = useAppSelector(state => Boolean(getCurrentPreApprovalSummary(state)));
  const isUnsupported = useAppSelector(getIsMethodUnsupported);

  const [pay, isBusy] = useActOnce(() => {
    amplitudeClient.logEvent(analyticsEventNames.STARTED_PURCHASE_IN_STORE_CLICK);
    if (isReadyToTap) dispatch(showWalletToPayInStore());
    else if (!hasCard && method !== 'APPLE_PAY')
      NavigationService.navigate('lumoraCardPaymentList');
    // Nobody agrees to dates that they haven't seen.
    else dispatch(hasTerms ? createPreApproval(method) : initiateGetPreApprovalSummaryFlow());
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
