import type { RefObject } from 'react';
import { View } from 'react-native';

import {
  LMBottomSheetDynamic,
  type LMBottomSheetDynamicProps,
} from '#/core/sharedComponents/sheets/LMBottomSheetDynamic';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { s } from '#/core/styles/tachyons';

const BACKDROP = { pressBehavior: 'none' } as const;

interface Props extends Omit<LMBottomSheetDynamicProps, 'ref'> {
  ref: RefObject<SheetHandle | null>;
}

/** Starts closed, has a close button in place of a handle, and stays when its backdrop is tapped. */
export const PlainSheet = ({ ref, children, ...rest }: Props) => (
  <LMBottomSheetDynamic
    ref={ref}
    index={-1}
    enablePanDownToClose
    hidingHandleComponent
    backdropProps={BACKDROP}
    {...rest}
  >
    <LMBottomSheetHeader absolute onClosePress={() => ref.current?.close()} style={{ zIndex: 1 }} />
    <View style={[s.ph3, s.pt4]}>{children}</View>
  </LMBottomSheetDynamic>
);
