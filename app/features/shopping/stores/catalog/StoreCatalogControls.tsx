import { ScrollView, TouchableOpacity } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { getIsInStoreSearchDistanceFilterEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { ChevronIconFilled } from '#/core/icons/ChevronIconFilled';
import { MapMarkerIconOutlined } from '#/core/icons/MapMarkerIconOutlined';
import { LMChip } from '#/core/sharedComponents/buttons/LMChip';
import { LMPicker } from '#/core/sharedComponents/pickers/LMPicker';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { setSortOrder, toggleFilter } from '../actions';
import { getActiveStoreFilters, getActiveStoreSort } from '../selectors';
import type { StoreFilter, StoreSortOption } from '../types';

interface ChipProps {
  categoryName?: string;
  onFilterChange?: () => void;
}

interface Props extends ChipProps {
  displayOfferFilter?: boolean;
  displayInStoreFilter: boolean;
  displayInStoreMapButton: boolean;
  onPressInStore: () => void;
}

interface SortOption {
  value: StoreSortOption;
  label: string;
  condition?: boolean;
}

const getStoreSortOptions = (options: SortOption[]) =>
  options.filter(({ condition }) => condition ?? true);

const FilterButton = ({
  filterName,
  displayName,
  categoryName,
  onFilterChange,
}: ChipProps & { filterName: StoreFilter; displayName: string }) => {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector(getActiveStoreFilters).includes(filterName);
  const toggle = () => {
    dispatch(toggleFilter(filterName));
    if (!isActive)
      amplitudeClient.logEventWithProps(`Filter - ${displayName} - Click`, { categoryName });
    onFilterChange?.();
  };
  return (
    <TouchableOpacity accessibilityRole="checkbox" aria-checked={isActive} onPress={toggle}>
      <LMChip text={displayName} style={isActive ? [s.bg_primary, s.b__primary] : s.bg_white} />
    </TouchableOpacity>
  );
};

const SortPicker = ({
  categoryName,
  onFilterChange,
  displayInStoreFilter,
}: ChipProps & Pick<Props, 'displayInStoreFilter'>) => {
  const dispatch = useAppDispatch();
  const activeSort = useAppSelector(getActiveStoreSort);
  const hasDistance = useAppSelector(getIsInStoreSearchDistanceFilterEnabled);
  const options = getStoreSortOptions([
    { value: 'relevance', label: t('stores.grid.sortRelevanceOptionLabel') },
    { value: 'newest', label: t('stores.grid.sortNewestOptionLabel') },
    { value: 'most_popular', label: t('stores.grid.sortMostPopularOptionLabel') },
    {
      value: 'distance',
      label: t('stores.grid.sortDistanceOptionLabel'),
      condition: hasDistance && !displayInStoreFilter,
    },
  ]);
  const selected = options.find(({ value }) => value === activeSort) ?? options[0];
  const title = t('stores.grid.sortPickerTitle');

  const choose = ({ value, label }: SortOption) => {
    dispatch(setSortOrder(value));
    amplitudeClient.logEventWithProps('Sort - Click', { categoryName, sortBy: label });
    onFilterChange?.();
  };
  return (
    <LMPicker
      title={title}
      items={options}
      selectedItem={selected}
      onItemSelected={choose}
      renderInput={() => (
        <LMChip
          text={t('stores.grid.sortChip', { title, option: selected.label })}
          rightIcon={<ChevronIconFilled size={16} style={s.ml1} />}
          style={s.bg_white}
        />
      )}
      testID="storeSortPicker"
    />
  );
};

export const StoreCatalogControls = ({
  displayOfferFilter = true,
  displayInStoreFilter,
  displayInStoreMapButton,
  onPressInStore,
  ...chip
}: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={[s.aic, s.pl3, s.pr2]}
  >
    {displayOfferFilter ? (
      <FilterButton
        {...chip}
        filterName="has_offer"
        displayName={t('stores.grid.offerFilterTitle')}
      />
    ) : null}
    {displayInStoreFilter ? (
      <FilterButton
        {...chip}
        filterName="has_in_store"
        displayName={t('stores.grid.instoreFilterTitle')}
      />
    ) : null}
    <SortPicker {...chip} displayInStoreFilter={displayInStoreFilter} />
    {displayInStoreMapButton ? (
      <TouchableOpacity accessibilityRole="button" onPress={onPressInStore}>
        <LMChip
          text={t('stores.grid.instoreMapButton')}
          leftIcon={<MapMarkerIconOutlined size={12} style={s.mr1} />}
          style={s.bg_white}
        />
      </TouchableOpacity>
    ) : null}
  </ScrollView>
);
