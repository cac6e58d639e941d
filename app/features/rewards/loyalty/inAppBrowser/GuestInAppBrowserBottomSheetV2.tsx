/*
 * Puts the guest's info panel in a sheet that starts closed and waits for the parent to expand it
 * through the ref. The header's button, the confirm button and the ref all share one close
 * function.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';

import { LMBottomSheetDynamic } from '#/core/sharedComponents/sheets/LMBottomSheetDynamic';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { GuestInAppBrowserInfo } from './GuestInAppBrowserInfo';

export interface GuestSheetHandle {
  expand: () => void;
  close: () => void;
}

export const GuestInAppBrowserBottomSheetV2 = ({ ref }: { ref?: Ref<GuestSheetHandle> }) => {
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.close();
  // With no sheet mounted, both calls do nothing.
  useImperativeHandle(ref, () => ({ expand: () => sheet.current?.expand(), close }));
  return (
    <LMBottomSheetDynamic ref={sheet} index={-1} enablePanDownToClose hidingHandleComponent>
      <LMBottomSheetHeader absolute onClosePress={close} style={{ zIndex: 1 }} />
      <GuestInAppBrowserInfo onConfirmPress={close} />
    </LMBottomSheetDynamic>
  );
};
