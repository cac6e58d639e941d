/*
 * Lays out a bottom sheet whose header stays put while the children scroll beneath it. The header
 * is built here and passed down through HandleContent for the sheet's handle, so it isn't part of
 * the scrolled content. A parent steers the sheet through the ref, and the header's close button
 * acts on the same inner ref.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Dimensions, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DrawnHandle, HandleContent } from '#/core/sharedComponents/sheets/DrawnHandle';
import { LMBottomSheetDynamic } from '#/core/sharedComponents/sheets/LMBottomSheetDynamic';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  /** A text is the title. */
  header: ReactNode;
  children: ReactNode;
  startsOpen?: boolean;
  onClose?: () => void;
  ref?: Ref<SheetHandle>;
}

const WINDOW_HEIGHT = Dimensions.get('window').height;

/** A sheet over the page of a shop, closed until it is expanded. */
export const BrowserOffersSheet = ({
  header,
  children,
  startsOpen = false,
  onClose,
  ref,
}: Props) => {
  const sheet = useRef<SheetHandle>(null);
  // The parent's ref receives the inner sheet's own handle, with no wrapper between them.
  useImperativeHandle(ref, () => sheet.current!);
  // Held in state so that a later change of startsOpen can't move the sheet: true gives index 0
  // and false gives -1, fixed at mount.
  const [startIndex] = useState(startsOpen ? 0 : -1);
  const { top, bottom } = useSafeAreaInsets();
  // Only the larger of the bottom inset and pb3 is taken off, so a phone with a bottom inset of 0
  // still keeps a gap.
  const maxHeight = WINDOW_HEIGHT - top - sizes.h3 - Math.max(bottom, sizes.pb3);
  const handle = (
    <LMBottomSheetHeader onClosePress={() => sheet.current?.close()}>
      {typeof header === 'string' ? (
        <LMText accessibilityRole="header" numberOfLines={1} style={[s.f4, s.b, s.flx_i, s.mr3]}>
          {header}
        </LMText>
      ) : (
        <View style={[s.flx_row, s.aic]}>{header}</View>
      )}
    </LMBottomSheetHeader>
  );
  return (
    <HandleContent value={handle}>
      <LMBottomSheetDynamic
        hasOwnScroll
        ref={sheet}
        index={startIndex}
        enablePanDownToClose
        enableContentPanningGesture={false}
        handleComponent={DrawnHandle}
        onClose={onClose}
      >
        <ScrollView style={{ maxHeight }} contentContainerStyle={[s.ph3, s.pb2]}>
          {children}
        </ScrollView>
      </LMBottomSheetDynamic>
    </HandleContent>
  );
};
