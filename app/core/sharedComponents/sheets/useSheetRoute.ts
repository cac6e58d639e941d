import { CommonActions, type NavigationAction, useNavigation } from '@react-navigation/native';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import type { SheetHandle } from './sheetHandle';

interface SheetNavigation {
  isFocused: () => boolean;
  goBack: () => void;
  dispatch: (getAction: (stack: { key: string }) => NavigationAction) => void;
  setOptions: (options: { animation: 'none' }) => void;
  addListener: (event: 'beforeRemove', listener: () => void) => () => void;
}

/** Binds a sheet to the route that holds nothing else: whichever leaves first takes the other along, and the way back is gone once. */
export const useSheetRoute = (ref: Ref<SheetHandle> | undefined, onClose?: () => void) => {
  const navigation = useNavigation<SheetNavigation>();
  const sheet = useRef<SheetHandle>(null);
  const isClosed = useRef(false);
  const isRemoving = useRef(false);

  useImperativeHandle(ref, () => ({
    snapToIndex: (...args) => sheet.current?.snapToIndex(...args),
    snapToPosition: (...args) => sheet.current?.snapToPosition(...args),
    expand: (...args) => sheet.current?.expand(...args),
    collapse: (...args) => sheet.current?.collapse(...args),
    close: (...args) => sheet.current?.close(...args),
    forceClose: (...args) => sheet.current?.forceClose(...args),
  }));

  const handleClose = () => {
    if (isClosed.current) return;
    isClosed.current = true;
    if (!isRemoving.current) {
      // The sheet has slid away already.
      navigation.setOptions({ animation: 'none' });
      if (navigation.isFocused()) navigation.goBack();
      // A screen that has come over it meanwhile stays.
      else navigation.dispatch(({ key }) => ({ ...CommonActions.goBack(), target: key }));
    }
    onClose?.();
  };

  // A route without an animation is gone before its sheet could tell that it has closed.
  const followRoute = useEffectEvent(() => {
    if (isClosed.current) return;
    sheet.current?.forceClose();
    handleClose();
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        isRemoving.current = true;
        queueMicrotask(() => followRoute());
      }),
    [navigation],
  );
  return { sheetRef: sheet, handleClose };
};
