import { memo } from 'react';
import { type CellRendererProps, View } from 'react-native';

/**
 * For lists in which only the item decides what its row shows. Without it, a list draws all its cells again
 * whenever its window moves.
 */
export const ListCell = memo(
  function ListCell({ children, style, onLayout, onFocusCapture }: CellRendererProps<unknown>) {
    return (
      <View {...{ onFocusCapture }} onLayout={onLayout} style={style}>
        {children}
      </View>
    );
  },
  (before, after) => before.item === after.item,
);
