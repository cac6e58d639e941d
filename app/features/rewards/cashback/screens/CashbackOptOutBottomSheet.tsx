import { TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMLoadingLogo } from '#/core/sharedComponents/logos/LMLoadingLogo';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { LMBottomSheetScrollView } from '#/core/sharedComponents/sheets/LMBottomSheetScrollView';
import { LMBottomSheetV2 } from '#/core/sharedComponents/sheets/LMBottomSheetV2';
import { useSheetRoute } from '#/core/sharedComponents/sheets/useSheetRoute';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s, sizes } from '#/core/styles/tachyons';
import { cashbackOptOutRoutine } from '../actions';
import { regionalText } from '../regionalText';

const SNAP_POINTS = ['70%'];

/** The route's analytics read `logParams`. */
export const CashbackOptOutBottomSheet = (_props: { logParams?: { context?: string } }) => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { sheetRef, handleClose } = useSheetRoute(undefined);
  const isLeaving = useIsLoading(cashbackOptOutRoutine.REQUEST, true);
  const [optOut] = useActOnce(() => {
    amplitudeClient.logEvent(analyticsEventNames.CASHBACK_OUT_OUT_CONFIRM_CLICK);
    dispatch(cashbackOptOutRoutine.request());
  }, isLeaving);

  return (
    <LMBottomSheetV2
      ref={sheetRef}
      handleComponent={null}
      onClose={handleClose}
      snapPoints={SNAP_POINTS}
    >
      <LMBottomSheetHeader onClosePress={handleClose} style={s.ph0} />
      <LMBottomSheetScrollView showsVerticalScrollIndicator={false}>
        <LMTitleText I18nId="cashback.optOut.bottomSheet.title" />
        <LMText style={[s.f6, s.gray50, s.mv3]}>
          {regionalText('cashback.optOut.bottomSheet.longDescription')}
        </LMText>
      </LMBottomSheetScrollView>
      <View style={[s.pt2, { paddingBottom: bottom + sizes.pb2 }]}>
        <LMButton
          I18nId="cashback.optOut.bottomSheet.cancelBtn"
          onPress={handleClose}
          semiRounded
          type="primary-dark"
        />
        <TouchableOpacity
          aria-busy={isLeaving}
          accessibilityRole="button"
          disabled={isLeaving}
          onPress={optOut}
          style={[s.flx_row, s.aic, s.jcc, s.pv3]}
          testID="optOutButton"
        >
          <LMText I18nId="cashback.optOut.bottomSheet.continueBtn" style={[s.f6, s.b, s.tc]} />
          {isLeaving ? <LMLoadingLogo height={16} style={s.ml2} width={24} /> : null}
        </TouchableOpacity>
      </View>
    </LMBottomSheetV2>
  );
};
