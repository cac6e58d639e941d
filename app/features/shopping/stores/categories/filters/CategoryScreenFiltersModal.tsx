import { useRef, useState } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMCheckbox } from '#/core/sharedComponents/pickers/LMCheckbox';
import { RadioMark } from '#/core/sharedComponents/pickers/RadioMark';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { LMBottomSheetV3 } from '#/core/sharedComponents/sheets/LMBottomSheetV3';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getIsGuest } from '#/features/service/device/selectors';
import { setSortOrder, toggleFilter } from '../../actions';
import { resetFilters } from '../../catalog/resetFilters';
import { getActiveStoreFilters, getActiveStoreSort } from '../../selectors';
import { DEFAULT_STORE_SORT_OPTION } from '../../shopLayoutConstants';
import type { StoreFilter } from '../../types';
import { getScreenTabItemType } from '../selectors';
import type { CategoryScreenTab } from '../types';
import { getOptions, type OptionRules } from './getOptions';

interface Props extends OptionRules {
  /** Without it, the category screen's tab. */
  type?: CategoryScreenTab;
  /** Called once the choices are applied. */
  onSubmit?: () => void;
}

const FULL_HEIGHT = ['100%'];
const STAYS_OPEN = { pressBehavior: 'none' } as const;

const Heading = ({ id }: { id: string }) => (
  <LMText accessibilityRole="header" I18nId={id} style={[s.b, s.f4, s.lh_f4, s.mt3, s.mb2]} />
);

export const CategoryScreenFiltersModal = ({
  type,
  onSubmit,
  context,
  hideInStoreFilter,
  displayOfferFilter = true,
}: Props) => {
  const store = useAppStore();
  const { dispatch } = store;
  const goBack = useGoBack();
  const { top, bottom } = useSafeAreaInsets();
  const isGuest = useAppSelector(getIsGuest);
  const screenTab = useAppSelector(getScreenTabItemType);
  const activeFilters = useAppSelector(getActiveStoreFilters);
  const [sort, setSort] = useState(useAppSelector(getActiveStoreSort));
  const [chosen, setChosen] = useState(activeFilters);
  const isApplied = useRef(false);

  const kind = type ?? screenTab;
  const { sorts, filters } = getOptions(kind, {
    context,
    displayOfferFilter,
    hideInStoreFilter: hideInStoreFilter || isGuest,
  });

  const toggle = (filter: StoreFilter) =>
    setChosen(chosen.includes(filter) ? chosen.filter(on => on !== filter) : [...chosen, filter]);

  const apply = () => {
    if (isApplied.current) return;
    isApplied.current = true;
    const added = chosen.filter(filter => !activeFilters.includes(filter));
    const removed = activeFilters.filter(filter => !chosen.includes(filter));
    [...added, ...removed].forEach(filter => dispatch(toggleFilter(filter)));
    dispatch(setSortOrder(sort));
    onSubmit?.();
    goBack();
  };

  const reset = () => {
    resetFilters(dispatch, { displayOfferFilter });
    setChosen(getActiveStoreFilters(store.getState()));
    dispatch(setSortOrder(DEFAULT_STORE_SORT_OPTION));
    setSort(DEFAULT_STORE_SORT_OPTION);
  };

  const form = (
    <>
      <ScrollView style={s.flx_i}>
        <Heading id="categories.filters.sortPickerTitle" />
        {sorts.map(({ value, label }) => (
          <TouchableOpacity
            key={value}
            accessibilityRole="radio"
            aria-checked={value === sort}
            onPress={() => setSort(value)}
            style={[s.flx_row, s.aic, row]}
          >
            <RadioMark selected={value === sort} />
            <LMText style={[s.flx_i, s.ml3]}>{label}</LMText>
          </TouchableOpacity>
        ))}
        <View style={[s.bt, s.b__gray90, s.mt3]} />
        {filters.length > 0 ? <Heading id="categories.filters.filters" /> : null}
        {filters.map(({ value, label }) => (
          <LMCheckbox
            key={value}
            selected={chosen.includes(value)}
            onPress={() => toggle(value)}
            containerStyle={row}
            style={s.mr3}
          >
            <LMText>{label}</LMText>
          </LMCheckbox>
        ))}
      </ScrollView>
      <View style={[s.flx_row, s.pt2, { gap: sizes.mr2, paddingBottom: bottom + sizes.pb3 }]}>
        <View style={s.flx_i}>
          <LMButton
            type="transparent-dark"
            semiRounded
            I18nId="categories.filters.reset"
            onPress={reset}
          />
        </View>
        <View style={s.flx_i}>
          <LMButton
            type="primary-dark"
            semiRounded
            I18nId="categories.filters.apply"
            onPress={apply}
          />
        </View>
      </View>
    </>
  );
  return (
    <LMBottomSheetV3
      snapPoints={FULL_HEIGHT}
      topInset={top}
      handleComponent={null}
      closesByKeys
      enablePanDownToClose={false}
      enableContentPanningGesture={false}
      backdropProps={STAYS_OPEN}
    >
      <LMBottomSheetHeader onClosePress={goBack} style={s.ph0}>
        <LMTitleText style={[s.flx_i, s.f3, s.lh_f3]}>
          {t(
            kind === 'stores'
              ? 'categories.filters.filterStores'
              : 'categories.filters.filterProducts',
          )}
        </LMTitleText>
      </LMBottomSheetHeader>
      {sorts.length > 0 ? (
        form
      ) : (
        <LMText I18nId="categories.filters.noSupportedFiltersOrSortOptions" />
      )}
    </LMBottomSheetV3>
  );
};

const row = { minHeight: 48 };
