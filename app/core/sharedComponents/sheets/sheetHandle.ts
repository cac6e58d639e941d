import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import type { BottomSheetMethods } from '@gorhom/bottom-sheet/lib/typescript/types';
import { type Ref, useImperativeHandle, useRef } from 'react';

export type SheetHandle = BottomSheetMethods;

const getLastIndex = (snapPoints: BottomSheetProps['snapPoints']) =>
  Array.isArray(snapPoints) ? snapPoints.length - 1 : 0;

/** Hands a screen the commands of its sheet. One that opens the sheet before the package is there decides how the sheet starts. */
export const useSheetHandle = (
  ref: Ref<SheetHandle> | undefined,
  { index, snapPoints }: Pick<BottomSheetProps, 'index' | 'snapPoints'>,
) => {
  const sheet = useRef<SheetHandle>(null);
  const wantedIndex = useRef<number>(undefined);

  useImperativeHandle(ref, () => ({
    snapToIndex: (...args) => {
      if (sheet.current) sheet.current.snapToIndex(...args);
      else wantedIndex.current = args[0];
    },
    snapToPosition: (...args) => sheet.current?.snapToPosition(...args),
    expand: (...args) => {
      if (sheet.current) sheet.current.expand(...args);
      else wantedIndex.current = getLastIndex(snapPoints);
    },
    collapse: (...args) => {
      if (sheet.current) sheet.current.collapse(...args);
      else wantedIndex.current = 0;
    },
    close: (...args) => {
      wantedIndex.current = undefined;
      sheet.current?.close(...args);
    },
    forceClose: (...args) => {
      wantedIndex.current = undefined;
      sheet.current?.forceClose(...args);
    },
  }));
  return { sheetRef: sheet, getStartIndex: () => wantedIndex.current ?? index };
};
