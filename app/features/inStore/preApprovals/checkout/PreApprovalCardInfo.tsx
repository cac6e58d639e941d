import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { useCardAmplitudeEvent } from '#/core/analytics/useCardAmplitudeEvent';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { hideApplePayToolTip } from '#/features/paying/applePay/actions';
import {
  getIsApplePayStandardPossible,
  getShowApplePayToolTip,
} from '#/features/paying/applePay/selectors';
import { getIsCvvEntryRequired } from '#/features/paying/cards/selectors';
import { getCurrentPreApprovalId, getCurrentPreApprovalSummary } from '../selectors';
import { ApplePayToolTip } from './ApplePayToolTip';
import { PaymentInfo } from './PaymentInfo';
import { type PaymentListRoute, useSupportedMethod } from './useSupportedMethod';

interface Props {
  loading: boolean;
  isPosting: boolean;
  paymentListRouteName: PaymentListRoute;
  setShowLumoraCardToast?: (show: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** It takes room of its own: floating, it would hide the terms and the pay button. */
const WalletTip = () => {
  const dispatch = useAppDispatch();
  const logEvent = useCardAmplitudeEvent();
  const isPossible = useAppSelector(getIsApplePayStandardPossible);
  const id = useAppSelector(
    state => getCurrentPreApprovalSummary(state)?.id ?? getCurrentPreApprovalId(state),
  );

  const onPress = () => {
    dispatch(hideApplePayToolTip());
    logEvent({
      name: 'Pressed apple pay tool tip',
      properties: { category: 'Instore', pre_approval_id: id },
    });
    if (isPossible) NavigationService.navigate('lumoraCardPaymentList', { saveOnSelect: false });
  };

  return <ApplePayToolTip onPress={onPress} />;
};

export const PreApprovalCardInfo = ({
  loading,
  isPosting,
  paymentListRouteName,
  setShowLumoraCardToast,
  style,
}: Props) => {
  useSupportedMethod(paymentListRouteName);
  const needsCvv = useAppSelector(getIsCvvEntryRequired);
  const hasTip =
    useAppSelector(getShowApplePayToolTip) &&
    !loading &&
    paymentListRouteName === 'lumoraCardPaymentList';

  const openList = () => {
    setShowLumoraCardToast?.(false);
    NavigationService.navigate(paymentListRouteName);
  };

  return (
    <View style={style}>
      <LMHorizontalLoader loading={loading} style={s.br4}>
        <TouchableOpacity
          accessibilityRole="button"
          disabled={isPosting && !needsCvv}
          onPress={openList}
          style={[s.flx_row, s.aic, s.ba, s.b__gray, s.br4, s.pa3]}
        >
          <View style={s.flx_i}>
            <LMText I18nId="POS.card.inStore.paymentMethod" style={[s.f7, s.copyGray, s.mb1]} />
            <PaymentInfo paymentListRouteName={paymentListRouteName} />
          </View>
          <ChevronIconThin />
        </TouchableOpacity>
      </LMHorizontalLoader>
      {hasTip ? <WalletTip /> : null}
    </View>
  );
};
