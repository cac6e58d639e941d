import { useCallback } from 'react';
import { View } from 'react-native';

import { Uhoh } from '#/core/icons/Uhoh';
import { LMBottomSheetDynamic } from '#/core/sharedComponents/sheets/LMBottomSheetDynamic';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { useSheetRoute } from '#/core/sharedComponents/sheets/useSheetRoute';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  handleClose: () => void;
}

export const LoyaltyGPCLatePaymentBottomSheet = ({ handleClose }: Props) => {
  const drawHeader = useCallback(
    () => <LMBottomSheetHeader onClosePress={handleClose} />,
    [handleClose],
  );
  return (
    <LMBottomSheetDynamic enablePanDownToClose handleComponent={drawHeader} onClose={handleClose}>
      <View style={[s.aic, s.ph4, s.pb3]}>
        <Uhoh style={s.w4} />
        <LMText I18nId="loyaltyV2.gpc.latePayment" style={[s.f3, s.b, s.tc, s.mt3]} />
        <LMText I18nId="loyaltyV2.gpc.disqualified" style={[s.tc, s.mt2]} />
      </View>
    </LMBottomSheetDynamic>
  );
};

export const LatePaymentRoute = () => (
  <LoyaltyGPCLatePaymentBottomSheet handleClose={useSheetRoute(undefined).handleClose} />
);
