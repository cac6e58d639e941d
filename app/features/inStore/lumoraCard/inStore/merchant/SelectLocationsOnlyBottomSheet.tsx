/*
 * Explains in a bottom sheet that only some of a store's locations take part, with the store's
 * name filled into the text.
 */
import { useRef } from 'react';

import { isShortPhone } from '#/core/helpers/screen';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { LMBottomSheetScrollView } from '#/core/sharedComponents/sheets/LMBottomSheetScrollView';
import { LMBottomSheetV3 } from '#/core/sharedComponents/sheets/LMBottomSheetV3';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

/**
 * A short phone gets a larger share so that the text still fits: 38% of 600 is 228, close to the
 * 221 that 26% of 850 gives.
 */
const SNAP_POINTS = [isShortPhone ? '38%' : '26%'];

export const SelectLocationsOnlyBottomSheet = ({ name = '' }: { name?: string }) => {
  // The close button acts through this ref, which is null until the sheet is mounted; the optional
  // call then does nothing.
  const sheet = useRef<SheetHandle>(null);
  return (
    <LMBottomSheetV3 ref={sheet} snapPoints={SNAP_POINTS}>
      <LMBottomSheetHeader onClosePress={() => sheet.current?.close()} style={[s.h2, s.ph0]} />
      <LMBottomSheetScrollView>
        <LMText
          accessibilityRole="header"
          I18nId="POS.card.inStore.merchant.selectLocationsOnly.title"
          style={[s.b, s.f4, s.mb2]}
        />
        <LMText
          I18nId="POS.card.inStore.merchant.selectLocationsOnly.description"
          interpolationValues={{ name }}
          style={s.f6}
        />
      </LMBottomSheetScrollView>
    </LMBottomSheetV3>
  );
};
