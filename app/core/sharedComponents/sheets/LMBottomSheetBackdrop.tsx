import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import type { BottomSheetDefaultBackdropProps } from '@gorhom/bottom-sheet/lib/typescript/components/bottomSheetBackdrop/types';

import { useSheetPackage } from './useSheetPackage';

export type BackdropProps = Partial<BottomSheetDefaultBackdropProps>;

/** Dims what lies behind a sheet, always alike. */
export const LMBottomSheetBackdrop = (props: BottomSheetBackdropProps & BackdropProps) => {
  const { BottomSheetBackdrop } = useSheetPackage();
  return <BottomSheetBackdrop appearsOnIndex={0} disappearsOnIndex={-1} {...props} opacity={0.7} />;
};
