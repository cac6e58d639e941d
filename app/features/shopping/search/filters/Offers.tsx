import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { TouchableLabeledCheckbox } from './TouchableLabeledCheckbox';

interface Props {
  onSaleFilterEnabled: boolean;
  onPressOnSale: () => void;
}

export const Offers = ({ onSaleFilterEnabled, onPressOnSale }: Props) => (
  <View style={[s.pt3, s.pb2]}>
    <LMText
      accessibilityRole="header"
      I18nId="categories.filters.offerFilterTitle"
      style={[s.f5, s.b]}
    />
    <TouchableLabeledCheckbox
      label={t('categories.filters.offerAvailable')}
      selected={onSaleFilterEnabled}
      onPress={onPressOnSale}
    />
  </View>
);
