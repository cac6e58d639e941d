import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import { LMBottomSheetDynamic } from '#/core/sharedComponents/sheets/LMBottomSheetDynamic';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { s } from '#/core/styles/tachyons';

export type ShipmentSheetHandle = Pick<SheetHandle, 'expand' | 'close'>;

interface Props {
  children: ReactNode;
  startsOpen?: boolean;
  onClose?: () => void;
  ref?: Ref<ShipmentSheetHandle>;
}

const CLOSED = -1;
const backdropProps = { pressBehavior: 'none' } as const;

/** Left by its buttons, "back" or Escape: it can't be dragged, and its backdrop takes no taps. */
export const ShipmentSheet = ({ children, startsOpen = false, onClose, ref }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const [isOpen, setIsOpen] = useState(startsOpen);

  // An owner may answer `onClose` by closing again.
  const close = () => {
    if (isOpen) sheet.current?.close();
  };
  const expand = () => {
    setIsOpen(true);
    sheet.current?.expand();
  };
  useImperativeHandle(ref, () => ({ expand, close }));

  return (
    <LMBottomSheetDynamic
      closesByKeys
      backdropProps={backdropProps}
      enableContentPanningGesture={false}
      enableHandlePanningGesture={false}
      hidingHandleComponent
      index={startsOpen ? 0 : CLOSED}
      onClose={() => {
        setIsOpen(false);
        if (isOpen) onClose?.();
      }}
      ref={sheet}
    >
      <View style={s.ph3}>
        {children}
        <LMBottomSheetHeader absolute onClosePress={close} />
      </View>
    </LMBottomSheetDynamic>
  );
};
