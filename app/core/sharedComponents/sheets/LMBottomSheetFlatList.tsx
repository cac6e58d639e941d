import type { BottomSheetFlatListMethods } from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { FlatListProps } from 'react-native';

import { useSheetPackage } from './useSheetPackage';

export interface SheetListHandle {
  scrollToIndex: (params: { index: number; animated?: boolean }) => void;
}

interface Props<Item> extends Omit<
  FlatListProps<Item>,
  'onScrollToIndexFailed' | 'CellRendererComponent'
> {
  ref?: Ref<SheetListHandle>;
}

/** A list that scrolls inside its sheet. */
export const LMBottomSheetFlatList = <Item,>({ ref, ...rest }: Props<Item>) => {
  const { BottomSheetFlatList } = useSheetPackage();
  const list = useRef<BottomSheetFlatListMethods>(null);
  useImperativeHandle(ref, () => ({
    scrollToIndex: params => list.current?.scrollToIndex(params),
  }));
  return (
    <BottomSheetFlatList
      {...rest}
      ref={list}
      // Rows further down have no known height yet: go near them, then to the row itself.
      onScrollToIndexFailed={({ index, averageItemLength }) => {
        list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
        setTimeout(() => list.current?.scrollToIndex({ index, animated: false }), 50);
      }}
    />
  );
};
