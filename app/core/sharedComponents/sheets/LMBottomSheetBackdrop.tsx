import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import type { BottomSheetDefaultBackdropProps } from '@gorhom/bottom-sheet/lib/typescript/components/bottomSheetBackdrop/types';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { useSheetPackage } from './useSheetPackage';

export type BackdropProps = Partial<BottomSheetDefaultBackdropProps>;

/** Dims what lies behind a sheet, always alike. Screen readers close the sheet by its button or its pill. */
export const LMBottomSheetBackdrop = (props: BottomSheetBackdropProps & BackdropProps) => {
  const { BottomSheetBackdrop } = useSheetPackage();
  return (
    <View aria-hidden pointerEvents="box-none" style={s.absolute_fill}>
      <BottomSheetBackdrop appearsOnIndex={0} disappearsOnIndex={-1} {...props} opacity={0.7} />
    </View>
  );
};
