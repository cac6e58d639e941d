import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { LMBottomSheetV2 } from '#/core/sharedComponents/sheets/LMBottomSheetV2';
import { useSheetRoute } from '#/core/sharedComponents/sheets/useSheetRoute';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { IsLoading } from '#/core/state/loading/selectors';
import { s, sizes } from '#/core/styles/tachyons';
import { redeemCashbackPromotionRoutine } from '../actions';
import { PromoSelection } from '../components/PromoSelection';
import { getCashbackCurrentBalance, getRedeemablePromotions } from '../selectors';

interface Props {
  logParams?: { context?: string; currentBalance?: string };
}

const SNAP_POINTS = ['80%'];

/** Turns earnings into a promotion, for good. */
export const CashbackRedeemPromotionBottomSheet = ({ logParams }: Props) => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { sheetRef, handleClose } = useSheetRoute(undefined);
  const promotions = useAppSelector(getRedeemablePromotions);
  const currentBalance = useAppSelector(getCashbackCurrentBalance)?.amount;
  const isRedeeming = useAppSelector(state =>
    IsLoading(state, redeemCashbackPromotionRoutine.REQUEST),
  );
  const [selectedPromotionId, setSelectedPromotionId] = useState<string | null>(null);
  const chosen = promotions.find(({ campaignId }) => campaignId === selectedPromotionId);

  const [redeem, isBusy] = useActOnce(() => {
    if (!chosen) return;
    amplitudeClient.logEventWithProps(analyticsEventNames.CASHBACK_CREATED_REDEMPTION, {
      context: logParams?.context,
      campaignId: chosen.campaignId,
      currentBalance,
      redemptionAmount: chosen.value.amount,
    });
    dispatch(redeemCashbackPromotionRoutine.request(chosen.campaignId));
  }, isRedeeming);

  return (
    <LMBottomSheetV2
      ref={sheetRef}
      handleComponent={null}
      onClose={handleClose}
      snapPoints={SNAP_POINTS}
    >
      <LMBottomSheetHeader onClosePress={handleClose} style={s.ph0} />
      <LMTitleText I18nId="cashback.redeemPromotion.title" />
      <LMText I18nId="cashback.redeemPromotion.description" style={[s.f6, s.mv3]} />
      <LMDottedLine />
      <PromoSelection
        promotions={promotions}
        selectedPromotionId={selectedPromotionId}
        setSelectedPromotionId={setSelectedPromotionId}
      />
      <View style={[s.pt2, { paddingBottom: bottom + sizes.pb3 }]}>
        <LMButton
          I18nId="cashback.redeemPromotion.button"
          disabled={!chosen || isBusy}
          loading={isBusy}
          onPress={redeem}
          semiRounded
          testID="continueButton"
          type="primary-dark"
        />
      </View>
    </LMBottomSheetV2>
  );
};
