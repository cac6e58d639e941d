import { memo, useState } from 'react';
import { type SectionListScrollParams, TouchableOpacity, View } from 'react-native';

import { ChevronIconThinDown } from '#/core/icons/ChevronIconThinDown';
import { ChevronIconUp } from '#/core/icons/ChevronIconUp';
import { LMListSeparator } from '#/core/sharedComponents/rows/LMListSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { ProductListFilter } from '#/features/shopping/products/types';
import type { Choices } from './localFilters';
import { checkboxFilterSections } from './sections';
import { TouchableLabeledCheckbox } from './TouchableLabeledCheckbox';

interface Props {
  filter: ProductListFilter;
  choices: Choices;
  onPressFilterItem: (filter: ProductListFilter, value: string) => void;
  scrollToLocation: (location: SectionListScrollParams) => void;
}

/** One list of checkboxes that folds away. */
export const FilterSections = memo(function FilterSections({
  filter,
  choices: { available, active },
  onPressFilterItem,
  scrollToLocation,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  if (available.length === 0) return null;
  const { titleId, twoColumns } = checkboxFilterSections[filter];
  const Chevron = isOpen ? ChevronIconUp : ChevronIconThinDown;

  const toggle = () => {
    setIsOpen(!isOpen);
    if (!isOpen) setTimeout(() => scrollToLocation({ sectionIndex: 4, itemIndex: 4 }));
  };

  return (
    <View>
      <LMListSeparator style={s.mh0} />
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={[s.flx_row, s.aic, s.jcsb, s.pv3]}
      >
        <LMText I18nId={titleId} style={[s.f5, s.b]} />
        <Chevron size={16} color={palette.black} />
      </TouchableOpacity>
      {isOpen ? (
        <View style={[s.flx_row, s.flx_wrap, s.mb2]}>
          {available.map((value, index) => (
            <View key={`${value}${index}`} style={twoColumns ? s.w_50 : s.w_100}>
              <TouchableLabeledCheckbox
                label={value}
                selected={active.includes(value)}
                onPress={() => onPressFilterItem(filter, value)}
              />
            </View>
          ))}
        </View>
      ) : null}
    </View>
  );
});
