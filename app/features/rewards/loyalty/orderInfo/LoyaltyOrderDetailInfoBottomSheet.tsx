import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { NuvraIcon } from '#/core/icons/NuvraIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBottomSheetDynamicV2 } from '#/core/sharedComponents/sheets/LMBottomSheetDynamicV2';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';
import { arePointsSet } from './arePointsSet';

interface Props {
  /** What the whole order can earn. */
  maxPoints?: string | number;
  pointsPerOnTimePayment?: string | number;
}

const log = (event: string) =>
  amplitudeClient.logEventWithProps(`Loyalty V2 - Order Detail Info Bottomsheet - ${event}`, {
    currentScreen: 'Order Detail Screen',
  });

const logClosed = () => log('Closed');

const InfoSheet = ({ maxPoints, pointsPerOnTimePayment }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const { bottom } = useSafeAreaInsets();
  return (
    <LMBottomSheetDynamicV2 ref={sheet} handleComponent={null} onClose={logClosed}>
      <LMBottomSheetHeader
        onClosePress={() => sheet.current?.close()}
        style={[s.ph0, s.mt3]}
        closeButtonStyle={s.asfs}
      >
        <View style={[s.flx_i, s.flx_row, s.aic]}>
          <NuvraIcon size={64} />
          <LMText
            accessibilityRole="header"
            I18nId="loyaltyV2.orderDetail.infoSheet.header"
            numberOfLines={1}
            style={[s.flx_i, s.f2, s.b, s.ml3]}
          />
        </View>
      </LMBottomSheetHeader>
      <LMText
        I18nId="loyaltyV2.orderDetail.infoSheet.copy"
        interpolationValues={{ pointsPerOnTimePayment }}
        style={[s.f5, s.mt3]}
      />
      <LMText style={[s.f0, s.b, s.mt3]}>{maxPoints}</LMText>
      <LMText I18nId="loyaltyV2.orderDetail.infoSheet.points" style={[s.f4, s.b]} />
      <LMText
        I18nId="loyaltyV2.orderDetail.infoSheet.disclaimer"
        style={[s.f5, s.mt3, { marginBottom: bottom + sizes.mb3 }]}
      />
    </LMBottomSheetDynamicV2>
  );
};

/** Tells what an order can earn. Without its points it leaves at once. */
export const LoyaltyOrderDetailInfoBottomSheet = (props: Props) => {
  const hasPoints = arePointsSet(props.maxPoints) && arePointsSet(props.pointsPerOnTimePayment);

  useEffect(() => log('Opened'), []);
  useEffect(() => {
    if (hasPoints) return;
    NavigationService.goBack();
    logClosed();
  }, [hasPoints]);

  return hasPoints ? <InfoSheet {...props} /> : null;
};
