import { useNavigation } from '@react-navigation/native';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { leaveRoute } from '#/core/navigation/leaveRoute';
import type { SheetHandle } from './sheetHandle';

/** Binds a sheet to the route that holds nothing else: whichever leaves first takes the other along, and the way back is gone once. */
export const useSheetRoute = (ref: Ref<SheetHandle> | undefined, onClose?: () => void) => {
  const navigation = useNavigation<ScreenProps['navigation']>();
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
      leaveRoute(navigation);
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
