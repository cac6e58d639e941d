import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { s, sizes } from '#/core/styles/tachyons';

interface Props<Item> extends FlatListProps<Item> {
  /** Lets the list place its items without measuring. Each is followed by a gap of `mr2`. */
  itemWidth?: number;
  ref?: Ref<FlatList<Item>>;
}

export const StoreRow = <Item,>({ itemWidth, ...list }: Props<Item>) => {
  const length = (itemWidth ?? 0) + sizes.mr2;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      initialNumToRender={3}
      windowSize={3}
      contentContainerStyle={[s.pl3, s.pr2]}
      getItemLayout={
        itemWidth ? (_, index) => ({ length, offset: length * index, index }) : undefined
      }
      {...list}
    />
  );
};
