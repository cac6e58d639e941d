/*
 * Puts a caller's header and body into one bottom sheet, whose close button acts on the sheet
 * through a ref.
 */
import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';

import { LMBottomSheetDynamicV2 } from '#/core/sharedComponents/sheets/LMBottomSheetDynamicV2';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { s } from '#/core/styles/tachyons';

interface Props {
  header: ReactNode;
  children: ReactNode;
}

/**
 * Lets the header grow with its content, which may be a text or an image; it stands last in the
 * style list so that it wins.
 */
const asTallAsNeeded = { height: 'auto' } as const;

/** Explains one of an order's banners. */
export const NoticeSheet = ({ header, children }: Props) => {
  // Null until the sheet is mounted, hence the optional call on close.
  const sheet = useRef<SheetHandle>(null);
  return (
    <LMBottomSheetDynamicV2 ref={sheet} hidingHandleComponent backgroundStyle={s.bg_white}>
      <LMBottomSheetHeader
        onClosePress={() => sheet.current?.close()}
        style={[s.aifs, s.ph0, s.mt2, s.pv3, asTallAsNeeded]}
      >
        {header}
      </LMBottomSheetHeader>
      <View style={s.pb3}>{children}</View>
    </LMBottomSheetDynamicV2>
  );
};
