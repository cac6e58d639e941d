import {
  createContext,
  memo,
  type ReactElement,
  type ReactNode,
  use,
  useMemo,
  useState,
} from 'react';
import {
  type CellRendererProps,
  FlatList,
  type FlatListProps,
  RefreshControl,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getOrderRowHeight } from '../rows/OrderRowV2';
import { OrdersListRowV2 } from '../rows/OrdersListRowV2';
import { PaymentDueRow } from '../rows/PaymentDueRow';
import type { PanelRow } from './types';

interface Props extends Pick<
  FlatListProps<PanelRow>,
  'onScroll' | 'onLayout' | 'onContentSizeChange'
> {
  /** Stays in its place while the panel slides over it. */
  pinned: ReactElement;
  /** The head of the panel. */
  top: ReactNode;
  rows: readonly PanelRow[];
  footer: ReactElement;
  onRefresh: () => void;
}

const TOP: PanelRow = { key: 'top' };
const PINNED = [0];

const styles = StyleSheet.create({
  // Scroll views lift a pinned child to 10.
  over: { zIndex: 11 },
  top: {
    borderTopLeftRadius: sizes.br4,
    borderTopRightRadius: sizes.br4,
    backgroundColor: palette.white,
  },
  // Under all rows: where a fling outruns them, the pinned part must not show through.
  ground: { position: 'absolute', top: '100%', width: '100%', backgroundColor: palette.white },
  growing: { flexGrow: 1 },
});

/** Carries the head of the panel into its cell, which is never drawn again. */
const TopContext = createContext<ReactNode>(null);
const Top = () => <View style={styles.top}>{use(TopContext)}</View>;

const renderItem = ({ item }: { item: PanelRow }) => {
  const { order, schedule, isNextDue } = item;
  if (item === TOP) return <Top />;
  if (schedule) return <PaymentDueRow order={order} schedule={schedule} isNextDue={isNextDue} />;
  return order ? <OrdersListRowV2 order={order} /> : null;
};

/** The list draws all its cells again whenever its window moves. Only the item decides what one shows. */
const Cell = memo(
  function Cell({ item, children, onFocusCapture }: CellRendererProps<PanelRow>) {
    const { fontScale } = useWindowDimensions();
    const row = [s.jcc, { height: getOrderRowHeight(item.order, fontScale) }];
    return (
      <View {...{ onFocusCapture }} style={[styles.over, item !== TOP && row]}>
        {children}
      </View>
    );
  },
  (before, after) => before.item === after.item,
);

/** The white panel of the orders screen, as one virtual list. */
export const OrdersPanel = ({ pinned, top, rows, footer, onRefresh, ...scrolling }: Props) => {
  const { fontScale } = useWindowDimensions();
  const [pinnedHeight, setPinnedHeight] = useState(0);
  const [topHeight, setTopHeight] = useState(0);
  const data = useMemo(() => [TOP, ...rows], [rows]);

  const layouts = useMemo(() => {
    const placed = [{ index: 0, offset: pinnedHeight, length: topHeight }];
    for (const { order } of rows) {
      const { index, offset, length } = placed[placed.length - 1];
      placed.push({
        index: index + 1,
        offset: offset + length,
        length: getOrderRowHeight(order, fontScale),
      });
    }
    return placed;
  }, [rows, fontScale, pinnedHeight, topHeight]);

  const last = layouts[rows.length];
  const rowsHeight = last.offset + last.length - pinnedHeight - topHeight;

  const head = (
    <View onLayout={event => setTopHeight(event.nativeEvent.layout.height)}>
      {top}
      <View style={[styles.ground, { height: rowsHeight + 1 }]} />
    </View>
  );
  return (
    <TopContext value={head}>
      <FlatList
        {...scrolling}
        testID="ordersList"
        data={data}
        renderItem={renderItem}
        CellRendererComponent={Cell}
        getItemLayout={(_data, index) => layouts[index]}
        initialNumToRender={8}
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={16}
        windowSize={3}
        scrollEventThrottle={16}
        removeClippedSubviews={false}
        stickyHeaderIndices={PINNED}
        ListHeaderComponent={
          <View onLayout={event => setPinnedHeight(event.nativeEvent.layout.height)}>{pinned}</View>
        }
        ListFooterComponent={footer}
        ListFooterComponentStyle={[styles.over, styles.growing, s.bg_white]}
        refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
        contentContainerStyle={styles.growing}
        style={s.flx_i}
      />
    </TopContext>
  );
};
