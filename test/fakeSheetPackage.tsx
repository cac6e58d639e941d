import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import {
  createElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useState,
} from 'react';
import { FlatList } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';

interface Props extends Pick<
  BottomSheetProps,
  'index' | 'handleComponent' | 'onChange' | 'onClose'
> {
  children?: ReactNode;
  ref?: Ref<{ close: () => void; expand: () => void }>;
}

/** Opens and closes at once, and draws nothing while it is closed. */
const BottomSheet = ({ index = 0, handleComponent, onChange, onClose, children, ref }: Props) => {
  const [isOpen, setIsOpen] = useState(index >= 0);
  useImperativeHandle(ref, () => ({
    expand: () => setIsOpen(true),
    close: () => {
      setIsOpen(false);
      onClose?.();
    },
  }));
  const tellOpen = useEffectEvent(() => (onChange as ((index: number) => void) | undefined)?.(0));
  useEffect(() => {
    if (isOpen) tellOpen();
  }, [isOpen]);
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
  BottomSheetFlatList: FlatList,
});
