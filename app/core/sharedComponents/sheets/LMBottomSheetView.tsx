import type { ComponentProps } from 'react';

import { useSheetPackage } from './useSheetPackage';

type Props = ComponentProps<ReturnType<typeof useSheetPackage>['BottomSheetView']>;

export const LMBottomSheetView = (props: Props) => {
  const { BottomSheetView } = useSheetPackage();
  return <BottomSheetView {...props} />;
};
