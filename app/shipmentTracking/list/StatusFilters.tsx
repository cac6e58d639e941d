/*
 * Draws a horizontally scrolling row of tabs, one for each status filter. It holds no state: the
 * parent passes the selected filter and changes it in onPress.
 */
import { ScrollView, TouchableOpacity } from 'react-native';

import { LMText } from '../../sharedComponents/text/LMText';
import { s, sizes } from '../../styles/tachyons';
import { mapDeliveryStatusToI18n } from '../deliveryStatus';

interface Props {
  filters: string[];
  selected: string;
  onPress: (filter: string) => void;
}

/**
 * Filters serve as React keys, so they must be unique. With flexGrow at 0 the row doesn't stretch
 * to fill spare height.
 */
export const StatusFilters = ({ filters, selected, onPress }: Props) => (
  <ScrollView
    accessibilityRole="tablist"
    contentContainerStyle={[s.ph3, s.pv2, { gap: sizes.pa2 }]}
    horizontal
    showsHorizontalScrollIndicator={false}
    style={{ flexGrow: 0, flexShrink: 0 }}
  >
    {filters.map(filter => (
      <TouchableOpacity
        accessibilityRole="tab"
        aria-selected={filter === selected}
        key={filter}
        onPress={() => onPress(filter)}
        style={[s.ph3, s.pv2, s.br5, filter === selected ? s.bg_primary : s.bg_gray96]}
      >
        <LMText I18nId={mapDeliveryStatusToI18n(filter)} semibold style={s.f6} />
      </TouchableOpacity>
    ))}
  </ScrollView>
);
