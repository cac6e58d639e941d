import isEqual from 'fast-deep-equal';
import { type ReactElement, type ReactNode, type Ref, useCallback, useMemo } from 'react';
import { type CellRendererProps, FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getLumoraCardEnabled } from '#/core/featureFlags/selectors';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { SelectLocationsOnlyMessage } from '#/features/inStore/lumoraCard/inStore/merchant/SelectLocationsOnlyMessage';
import type { LocationRecord, LocationStore, SelectedStoreLocation } from '../types';
import { ListHeader, pulledUp } from './ListHeader';
import { LoadingList } from './LoadingList';
import { Separator } from './Separator';
import { StoreLocationCardRow } from './StoreLocationCardRow';

interface Props {
  headerHeight: number;
  /** The map. It stays where it is while the rows scroll over it. */
  headerComponent: ReactElement;
  mapBanner: ReactNode;
  isFetching: boolean;
  storeLocations: readonly LocationStore[];
  selectedStoreLocation: SelectedStoreLocation;
  setSelectedStoreLocation: (selected: SelectedStoreLocation) => void;
  flatListRef: Ref<FlatList<LocationStore>>;
  selectedLocationsOnly: boolean;
  name: string;
  /** After a failure. */
  onRetry?: () => void;
}

const PINNED = [0];
const PLACEHOLDER: LocationStore[] = [{ location: { id: '0' } }];

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  underRows: { zIndex: 10 },
  overMap: { zIndex: 101 },
});

const Cell = ({ children, style, onLayout, onFocusCapture }: CellRendererProps<LocationStore>) => (
  <View {...{ onFocusCapture }} onLayout={onLayout} style={[style, styles.overMap]}>
    {children}
  </View>
);

const NoStores = ({ mapBanner, onRetry }: Pick<Props, 'mapBanner' | 'onRetry'>) => (
  <View style={[pulledUp, styles.overMap]}>
    <ListHeader mapBanner={mapBanner} />
    {onRetry ? (
      <View style={s.bg_white}>
        <LMDefaultErrorCard onPress={onRetry} />
      </View>
    ) : (
      <View style={[s.bg_white, s.ph3]}>
        <LMText
          accessibilityRole="header"
          I18nId="locations.storeLocationsList.noStoresMatch.title"
          style={[s.f4, s.b, s.tc]}
        />
        <LMText
          I18nId="locations.storeLocationsList.noStoresMatch.text"
          style={[s.f6, s.tc, s.mt1]}
        />
      </View>
    )}
  </View>
);

export const StoreLocationsList = ({
  headerHeight,
  headerComponent,
  mapBanner,
  isFetching,
  storeLocations,
  selectedStoreLocation: { storeLocation },
  setSelectedStoreLocation,
  flatListRef,
  selectedLocationsOnly,
  name,
  onRetry,
}: Props) => {
  const isLumoraCardEnabled = useAppSelector(getLumoraCardEnabled);
  const insets = useSafeAreaInsets();

  const { selected, entries } = useMemo(() => {
    const found = storeLocations.find(({ location }) => isEqual(location, storeLocation));
    const others = storeLocations.filter(({ location }) => location.id !== found?.location.id);
    return { selected: found, entries: found ? [found, ...others] : storeLocations };
  }, [storeLocations, storeLocation]);

  const select = useCallback(
    (location: LocationRecord) =>
      setSelectedStoreLocation({ shouldZoom: true, storeLocation: location }),
    [setSelectedStoreLocation],
  );

  const renderEntry = ({ item, index }: { item: LocationStore; index: number }) => {
    if (isFetching) return <LoadingList mapBanner={mapBanner} />;
    const isFirst = index === 0;
    return (
      <View style={isFirst && pulledUp}>
        {isFirst ? <ListHeader mapBanner={mapBanner} /> : null}
        <View style={s.bg_white}>
          {isFirst && selectedLocationsOnly ? (
            <SelectLocationsOnlyMessage name={name} style={s.mh3} />
          ) : null}
          <StoreLocationCardRow
            isLumoraCardEnabled={isLumoraCardEnabled}
            selected={item === selected}
            setSelectedLocation={select}
            store={item}
          />
          {item === selected ? null : <Separator />}
        </View>
      </View>
    );
  };

  return (
    <FlatList
      ref={flatListRef}
      bounces={false}
      CellRendererComponent={Cell}
      contentContainerStyle={styles.content}
      data={isFetching ? PLACEHOLDER : entries}
      initialNumToRender={6}
      keyExtractor={({ location }) => location.id}
      ListEmptyComponent={<NoStores mapBanner={mapBanner} onRetry={onRetry} />}
      ListFooterComponent={<View style={{ height: insets.bottom + 8 }} />}
      ListFooterComponentStyle={[styles.content, styles.overMap, s.bg_white]}
      ListHeaderComponent={<View style={{ height: headerHeight }}>{headerComponent}</View>}
      ListHeaderComponentStyle={styles.underRows}
      overScrollMode="never"
      // The banner stands outside its row's bounds.
      removeClippedSubviews={false}
      renderItem={renderEntry}
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={PINNED}
      testID="storeLocationsList"
      windowSize={5}
    />
  );
};
