import { type ComponentRef, useCallback, useRef } from 'react';

import { LMBottomSheetDynamicV2 } from '#/core/sharedComponents/sheets/LMBottomSheetDynamicV2';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

export const PurchaseAgreementInfoBottomSheet = () => {
  const sheet = useRef<ComponentRef<typeof LMBottomSheetDynamicV2>>(null);
  const renderHandle = useCallback(
    () => (
      <LMBottomSheetHeader onClosePress={() => sheet.current?.close()} style={s.ph0}>
        <LMText
          I18nId="purchaseAgreement.infoHeading"
          accessibilityRole="header"
          numberOfLines={1}
          style={[s.f4, s.b, s.flx_i, s.mr2]}
        />
      </LMBottomSheetHeader>
    ),
    [],
  );
  return (
    <LMBottomSheetDynamicV2 ref={sheet} handleComponent={renderHandle}>
      <LMText I18nId="purchaseAgreement.infoBody" style={[s.f5, s.mb3]} />
    </LMBottomSheetDynamicV2>
  );
};
