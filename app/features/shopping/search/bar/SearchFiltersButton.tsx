import { Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { FiltersIcon } from '#/core/icons/FiltersIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getActiveProductSearchFilters } from '#/features/shopping/products/selectors';
import { searchStoresRequest } from '#/features/shopping/stores/actions';
import { getHttpCorrelationId, getSearchQuery } from '../selectors';

interface Props {
  currentRouteName?: string;
  context?: 'in-store';
}

export const SearchFiltersButton = ({ currentRouteName, context }: Props) => {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const filters = useAppSelector(getActiveProductSearchFilters);
  const count = Object.values(filters).filter(Boolean).length;

  const searchStoresAgain = () => {
    const query = getSearchQuery(store.getState());
    const httpCorrelationId = getHttpCorrelationId(store.getState());
    dispatch(searchStoresRequest({ query, httpCorrelationId, applyFilters: true }));
  };

  const openFilters = () => {
    Keyboard.dismiss();
    if (currentRouteName === 'productSearchResults') {
      NavigationService.navigate('productSearchFiltersModal', { context });
    } else {
      NavigationService.navigate('categoryScreenFiltersModal', {
        type: 'stores',
        onSubmit: searchStoresAgain,
      });
    }
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('search.bar.filters')}
      hitSlop={10}
      onPress={openFilters}
      style={[styles.square, count > 0 ? s.bg_primary : s.bg_gray94]}
      testID="searchFiltersButton"
    >
      <FiltersIcon size={20} />
      {count > 0 ? (
        <View style={styles.badge} testID="searchFiltersBadge">
          <LMText maxFontSizeMultiplier={1} style={[s.f8, s.lh_f8, s.b, s.white]}>
            {count}
          </LMText>
        </View>
      ) : null}
    </TouchableOpacity>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  square: { ...centred, width: 44, height: 44, marginLeft: 8, borderRadius: 12 },
  badge: {
    ...centred,
    position: 'absolute',
    top: -4,
    right: -4,
    width: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: palette.black,
  },
});
