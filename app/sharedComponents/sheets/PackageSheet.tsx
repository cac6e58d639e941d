import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { type Ref, Suspense, useState } from 'react';

import { type SheetHandle, useSheetHandle } from './sheetHandle';
import { useSheetPackage } from './useSheetPackage';

export interface PackageSheetProps extends BottomSheetProps {
  ref?: Ref<SheetHandle>;
}

interface LoadedProps extends BottomSheetProps {
  sheetRef: Ref<SheetHandle>;
  getStartIndex: () => number | undefined;
}

const LoadedSheet = ({ sheetRef, getStartIndex, index, ...rest }: LoadedProps) => {
  const { BottomSheet } = useSheetPackage();
  const [startIndex] = useState(getStartIndex);
  const [firstIndex] = useState(index);
  return <BottomSheet {...rest} ref={sheetRef} index={index === firstIndex ? startIndex : index} />;
};

/** The package's sheet. Nothing is drawn until the package is there. */
export const PackageSheet = ({ ref, ...rest }: PackageSheetProps) => {
  const { sheetRef, getStartIndex } = useSheetHandle(ref, rest);
  return (
    <Suspense fallback={null}>
      <LoadedSheet {...rest} sheetRef={sheetRef} getStartIndex={getStartIndex} />
    </Suspense>
  );
};
