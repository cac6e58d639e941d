import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { type Ref, type RefObject, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCloseKeys } from '#/core/navigation/useCloseKeys';
import { LMSuspense } from '../containers/LMSuspense';
import { SheetBackground } from './SheetBackground';
import { type SheetHandle, useSheetHandle } from './sheetHandle';
import { useCoverPage } from './useCoverPage';
import { useSheetPackage } from './useSheetPackage';

export interface PackageSheetProps extends BottomSheetProps {
  /** By Android's back button and by Escape. Without it, what can't be dragged away waits for an answer. */
  closesByKeys?: boolean;
  ref?: Ref<SheetHandle>;
}

interface LoadedProps extends Omit<PackageSheetProps, 'ref'> {
  sheetRef: RefObject<SheetHandle | null>;
  getStartIndex: () => number | undefined;
}

const CLOSED = -1;

/** Told otherwise, screen readers take the whole sheet for one slider named "Bottom Sheet". */
const UNNAMED = { accessible: false, accessibilityLabel: null, accessibilityRole: null } as const;

const LoadedSheet = ({
  sheetRef,
  getStartIndex,
  closesByKeys,
  index,
  onAnimate,
  onChange,
  onClose,
  ...rest
}: LoadedProps) => {
  const { BottomSheet, SheetPill } = useSheetPackage();
  const [startIndex] = useState(getStartIndex);
  const [firstIndex] = useState(index);

  const [isOpen, setIsOpen] = useState(startIndex !== CLOSED);
  const coveringView = useCoverPage(isOpen);
  useCloseKeys(
    () => sheetRef.current?.close(),
    isOpen && Boolean(closesByKeys ?? rest.enablePanDownToClose),
  );
  const handleAnimate = useCallback<NonNullable<typeof onAnimate>>(
    (from, to, ...more) => {
      if (to !== CLOSED) setIsOpen(true);
      onAnimate?.(from, to, ...more);
    },
    [onAnimate],
  );
  // A phone that is set to reduce motion tells of no animation.
  const handleChange = useCallback<NonNullable<typeof onChange>>(
    (reached, ...more) => {
      setIsOpen(reached !== CLOSED);
      onChange?.(reached, ...more);
    },
    [onChange],
  );
  // Closed while it was still rising, it tells of no change.
  const handleClose = useCallback(() => {
    setIsOpen(false);
    onClose?.();
  }, [onClose]);
  return (
    <View
      ref={coveringView}
      accessibilityViewIsModal={isOpen}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
    >
      {/* A closed sheet is only slid away. */}
      <View aria-hidden={!isOpen} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        <BottomSheet
          {...UNNAMED}
          backgroundComponent={SheetBackground}
          handleComponent={SheetPill}
          {...rest}
          ref={sheetRef}
          index={index === firstIndex ? startIndex : index}
          onAnimate={handleAnimate}
          onChange={handleChange}
          onClose={handleClose}
        />
      </View>
    </View>
  );
};

/** The package's sheet. Nothing is drawn until the package is there. */
export const PackageSheet = ({ ref, ...rest }: PackageSheetProps) => {
  const { sheetRef, getStartIndex } = useSheetHandle(ref, rest);
  return (
    <LMSuspense>
      <LoadedSheet {...rest} sheetRef={sheetRef} getStartIndex={getStartIndex} />
    </LMSuspense>
  );
};
