import { useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { withProfiler } from '#/core/analytics/withProfiler';
import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import {
  LMBottomSheet,
  type LMBottomSheetHandle,
} from '#/core/sharedComponents/sheets/LMBottomSheet';
import { useAppStore } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import {
  clearCategoryFilters,
  listCategoryProducts,
  searchProductsRequest,
  setActiveProductCategoryFilters,
  setActiveProductSearchFilters,
} from '#/features/shopping/products/actions';
import { getSearchQuery } from '../selectors';
import { FilterList } from './FilterList';
import { describeFilters, toFilterRecord } from './localFilters';
import { useLocalFilterState } from './useLocalFilterState';

interface Props extends Pick<ScreenProps, 'navigation'> {
  category?: { id: string; slug: string };
  isCategoryScreen?: boolean;
  context?: string;
  /** The category screen hands both of its filter sheets the same params. */
  displayOfferFilter?: boolean;
  hideInStoreFilter?: boolean;
}

const half = { width: '48%' } as const;

const ProductSearchFilters = ({ navigation, isCategoryScreen, context, ...props }: Props) => {
  const store = useAppStore();
  const { dispatch } = store;
  const insets = useSafeAreaInsets();
  const sheet = useRef<LMBottomSheetHandle>(null);
  const category = isCategoryScreen ? props.category : undefined;
  const { awaitReset, ...local } = useLocalFilterState(category?.id);

  const listAgain = () => {
    dispatch(
      category
        ? listCategoryProducts(category)
        : searchProductsRequest({ isInStore: context === 'in-store' }),
    );
  };

  const apply = () => {
    const record = toFilterRecord(local.filters);
    if (Object.keys(record).length > 0) {
      amplitudeClient.logEventWithProps('ShopDirectory - Search - Product Filter Apply', {
        query: getSearchQuery(store.getState()),
        ...describeFilters(local.filters),
      });
    }
    dispatch((category ? setActiveProductCategoryFilters : setActiveProductSearchFilters)(record));
    sheet.current?.closeBottomSheetAndDo(listAgain);
  };

  const reset = () => {
    dispatch(category ? clearCategoryFilters() : setActiveProductSearchFilters({}));
    listAgain();
    awaitReset();
  };

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <LMBottomSheet
        ref={sheet}
        navigation={navigation}
        fullScreen
        hidePill
        showCloseButton
        title={t('categories.filters.filterResults')}
      >
        <FilterList {...local} />
        <View style={[s.flx_row, s.jcsb, s.pt3, { paddingBottom: insets.bottom }]}>
          <LMButton
            semiRounded
            type="transparent-dark"
            I18nId="categories.filters.reset"
            onPress={reset}
            style={half}
            testID="resetProductFilters"
          />
          <LMButton
            semiRounded
            type="primary-dark"
            I18nId="categories.filters.apply"
            onPress={apply}
            style={half}
            testID="applyProductFilters"
          />
        </View>
      </LMBottomSheet>
    </View>
  );
};

export const ProductSearchFiltersModal = withProfiler(
  ProductSearchFilters,
  'ProductSearchFiltersModal',
);
