import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { createElement, type ReactNode, type Ref, useImperativeHandle, useState } from 'react';

interface Props extends Pick<BottomSheetProps, 'index' | 'handleComponent' | 'onClose'> {
  children?: ReactNode;
  ref?: Ref<{ close: () => void; expand: () => void }>;
}

/** Opens and closes at once, and draws nothing while it is closed. */
const BottomSheet = ({ index = 0, handleComponent, onClose, children, ref }: Props) => {
  const [isOpen, setIsOpen] = useState(index >= 0);
  useImperativeHandle(ref, () => ({
    expand: () => setIsOpen(true),
    close: () => {
      setIsOpen(false);
      onClose?.();
    },
  }));
  if (!isOpen) return null;
  return (
    <>
      {handleComponent ? createElement(handleComponent as () => ReactNode) : null}
      {children}
    </>
  );
};

const Inner = ({ children }: { children?: ReactNode }) => children;

/** For `jest.mock('…/useSheetPackage', () => jest.requireActual('…/test/fakeSheetPackage'))`. */
export const useSheetPackage = () => ({
  BottomSheet,
  BottomSheetView: Inner,
  BottomSheetScrollView: Inner,
});
