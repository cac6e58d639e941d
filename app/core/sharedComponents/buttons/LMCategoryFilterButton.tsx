import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { isProductsOnBrowseFiltersEnabled } from '#/core/featureFlags/productFeatureGates';
import { t } from '#/core/i18n/I18n';
import { FilterIcon } from '#/core/icons/FilterIcon';
import { s, sizes } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { HIT_SLOP } from './hitSlop';

interface Props {
  onPress?: () => void;
  areFiltersSelected?: boolean;
  numActiveFilters?: number;
  isInStore?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const box: ViewStyle = { borderRadius: 1.5 * sizes.br3 };

const badgeRadius = 1.5 * sizes.br2;
const rim: ViewStyle = {
  borderRadius: badgeRadius,
  padding: 0.5 * sizes.pa1,
  right: -0.22 * sizes.pr4,
  top: -0.5 * sizes.pv3,
};
const pill: ViewStyle = {
  borderRadius: badgeRadius,
  paddingHorizontal: 1.5 * sizes.ph1,
  paddingVertical: 1.5 * sizes.pv0,
};

export const LMCategoryFilterButton = ({
  onPress,
  areFiltersSelected = false,
  numActiveFilters = 0,
  isInStore = false,
  style,
  testID = 'categoryScreenFiltersButton',
}: Props) => {
  const isHighlighted = areFiltersSelected && !isInStore && isProductsOnBrowseFiltersEnabled();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('categories.filters.filters')}
      hitSlop={HIT_SLOP}
      onPress={onPress}
      style={style}
      testID={testID}
    >
      <View style={[s.w2, s.h2, s.aic, s.jcc, box, isHighlighted ? s.bg_primary : s.bg_gray96]}>
        <FilterIcon size={sizes.f5} />
      </View>
      {isHighlighted ? (
        <View style={[s.absolute, s.bg_white, rim]}>
          <View style={[s.bg_primary, pill]}>
            <LMText maxFontSizeMultiplier={1.4} style={[s.b, s.f8]}>
              {numActiveFilters}
            </LMText>
          </View>
        </View>
      ) : null}
    </TouchableOpacity>
  );
};
