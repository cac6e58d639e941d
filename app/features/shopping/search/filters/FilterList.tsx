import { type Dispatch, type SetStateAction, useCallback, useRef, useState } from 'react';
import { SectionList, type SectionListScrollParams } from 'react-native';

import type { ProductFilterOptions, ProductListFilter } from '#/features/shopping/products/types';
import { FilterSections } from './FilterSections';
import { getPriceRange, getSliderMaximum, type LocalFilters, withToggled } from './localFilters';
import { Offers } from './Offers';
import { Price } from './Price';
import { OFFERS_SECTION, PRICE_SECTION, type SectionKey, sections } from './sections';

interface Props {
  available: ProductFilterOptions;
  filters: LocalFilters;
  setFilters: Dispatch<SetStateAction<LocalFilters>>;
}

export const FilterList = ({ available, filters, setFilters }: Props) => {
  const list = useRef<SectionList<SectionKey>>(null);
  const [isSliding, setIsSliding] = useState(false);

  const toggle = useCallback(
    (filter: ProductListFilter, value: string) =>
      setFilters(current => withToggled(current, filter, value)),
    [setFilters],
  );
  // The list itself would count on into the next sections, and jump away from what was opened.
  const scrollToLocation = useCallback((location: SectionListScrollParams) => {
    if (sections[location.sectionIndex]?.data[location.itemIndex]) {
      list.current?.scrollToLocation(location);
    }
  }, []);

  const renderSection = ({ item }: { item: SectionKey }) => {
    if (item === PRICE_SECTION) {
      return (
        <Price
          sliderValues={filters.price ?? getPriceRange(available)}
          maxPrice={getSliderMaximum(available)}
          onPriceRangeChange={price => setFilters(current => ({ ...current, price }))}
          onValuesChangeStart={() => setIsSliding(true)}
          onValuesChangeFinish={() => setIsSliding(false)}
        />
      );
    }
    if (item === OFFERS_SECTION) {
      return (
        <Offers
          onSaleFilterEnabled={filters.onSale}
          onPressOnSale={() => setFilters(current => ({ ...current, onSale: !current.onSale }))}
        />
      );
    }
    return (
      <FilterSections
        filter={item}
        choices={filters.lists[item]}
        onPressFilterItem={toggle}
        scrollToLocation={scrollToLocation}
      />
    );
  };

  return (
    <SectionList
      ref={list}
      sections={sections}
      keyExtractor={key => key}
      renderItem={renderSection}
      // Every section counts as three rows: its header, its item and its footer.
      initialNumToRender={3 * sections.length}
      onScrollToIndexFailed={() => {}}
      scrollEnabled={!isSliding}
      showsVerticalScrollIndicator={false}
    />
  );
};
