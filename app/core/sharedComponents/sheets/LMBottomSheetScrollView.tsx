import type { ComponentProps } from 'react';

import { useSheetPackage } from './useSheetPackage';

type Props = ComponentProps<ReturnType<typeof useSheetPackage>['BottomSheetScrollView']>;

export const LMBottomSheetScrollView = (props: Props) => {
  const { BottomSheetScrollView } = useSheetPackage();
  return <BottomSheetScrollView {...props} />;
};
