import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { ChevronIconThinDown } from '#/core/icons/ChevronIconThinDown';
import { BOX_RADIUS, getBoxLayout } from '#/core/sharedComponents/inputs/boxLayout';
import { LMTextInput } from '#/core/sharedComponents/inputs/LMTextInput';
import { LMPicker } from '#/core/sharedComponents/pickers/LMPicker';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useFontScale } from '#/core/styles/fontScale';
import { s } from '#/core/styles/tachyons';
import { SectionTitle } from './SectionTitle';
import type { ShipmentForm } from './useShipmentForm';

export const ShippingSection = ({ form }: { form: ShipmentForm }) => {
  const { height } = getBoxLayout(useFontScale());
  const box = { height, borderRadius: BOX_RADIUS, borderWidth: 0.5 };
  return (
    <>
      <SectionTitle I18nId="shipmentTracking.form.shippingPrompt" />
      {form.isLMOrder ? null : (
        <LMTextInput
          onChangeText={form.onMerchantNameChange}
          placeholder={t('shipmentTracking.form.merchantNamePrompt')}
          value={form.merchantName}
        />
      )}
      <LMTextInput
        autoCapitalize="none"
        autoCorrect={false}
        onChangeText={form.onTrackingNumberChange}
        placeholder={t('shipmentTracking.form.trackingNumberPrompt')}
        value={form.trackingNumber}
      />
      <LMPicker
        items={form.couriers}
        keyExtractor={({ value }) => value}
        onItemSelected={form.onSelectedCourierChange}
        renderInput={() => (
          <View style={[box, s.b__gray80, s.flx_row, s.aic, s.mt3, s.ph3]}>
            <LMText numberOfLines={1} style={[s.flx_i, s.f5]}>
              {form.courier.label}
            </LMText>
            <ChevronIconThinDown size={14} />
          </View>
        )}
        selectedItem={form.courier}
        testID="courierPicker"
      />
    </>
  );
};
