import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import {
  createElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useState,
} from 'react';
import { FlatList, ScrollView } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';

interface Props extends Pick<
  BottomSheetProps,
  'index' | 'handleComponent' | 'onChange' | 'onClose'
> {
  children?: ReactNode;
  ref?: Ref<{ close: () => void; expand: () => void; forceClose: () => void }>;
}

/** A sheet that is closed before it has risen tells of no change. */
export const rising = { isDone: true };
/** How many milliseconds a sheet takes to close. */
export const closing = { time: 0 };

/** Opens at once, and draws nothing while it is closed. */
const BottomSheet = ({ index = 0, handleComponent, onChange, onClose, children, ref }: Props) => {
  const [isOpen, setIsOpen] = useState(index >= 0);
  const tell = (reached: number) => {
    if (rising.isDone) (onChange as (reached: number) => void)(reached);
  };
  const finish = () => {
    setIsOpen(false);
    tell(-1);
    onClose?.();
  };
  const close = () => {
    if (closing.time === 0) finish();
    else setTimeout(finish, closing.time);
  };
  useImperativeHandle(ref, () => ({ expand: () => setIsOpen(true), close, forceClose: close }));
  const tellOpen = useEffectEvent(() => tell(0));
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
  BottomSheetScrollView: ScrollView,
  BottomSheetFlatList: FlatList,
});
