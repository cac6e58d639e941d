import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { type Ref, type RefObject, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LMSuspense } from '../containers/LMSuspense';
import { useEscapeKey } from '../containers/useEscapeKey';
import { type SheetHandle, useSheetHandle } from './sheetHandle';
import { useSheetPackage } from './useSheetPackage';

export interface PackageSheetProps extends BottomSheetProps {
  ref?: Ref<SheetHandle>;
}

interface LoadedProps extends BottomSheetProps {
  sheetRef: RefObject<SheetHandle | null>;
  getStartIndex: () => number | undefined;
}

const CLOSED = -1;

const LoadedSheet = ({ sheetRef, getStartIndex, index, onChange, ...rest }: LoadedProps) => {
  const { BottomSheet } = useSheetPackage();
  const [startIndex] = useState(getStartIndex);
  const [firstIndex] = useState(index);

  const [isOpen, setIsOpen] = useState(startIndex !== CLOSED);
  // A sheet that can't be dragged away waits for an answer.
  useEscapeKey(() => sheetRef.current?.close(), isOpen && Boolean(rest.enablePanDownToClose));
  const handleChange = useCallback<NonNullable<typeof onChange>>(
    (reached, ...more) => {
      setIsOpen(reached !== CLOSED);
      onChange?.(reached, ...more);
    },
    [onChange],
  );
  // A closed sheet is only slid away.
  return (
    <View aria-hidden={!isOpen} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <BottomSheet
        {...rest}
        ref={sheetRef}
        index={index === firstIndex ? startIndex : index}
        onChange={handleChange}
      />
    </View>
  );
};

/** The package's sheet. Nothing is drawn until the package is there. */
export const PackageSheet = ({ ref, ...rest }: PackageSheetProps) => {
  const { sheetRef, getStartIndex } = useSheetHandle(ref, rest);
  return (
    <LMSuspense>
      <LoadedSheet {...rest} sheetRef={sheetRef} getStartIndex={getStartIndex} />
    </LMSuspense>
  );
};
