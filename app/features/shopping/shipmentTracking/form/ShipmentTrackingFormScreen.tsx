import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMKeyboardAwareScrollView } from '#/core/sharedComponents/containers/LMKeyboardAwareScrollView';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMRadioButton } from '#/core/sharedComponents/pickers/LMRadioButton';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';
import { ShipmentPage } from '../components/ShipmentPage';
import { OrderSection } from './OrderSection';
import { SectionTitle } from './SectionTitle';
import { ShippingSection } from './ShippingSection';
import { useShipmentForm } from './useShipmentForm';

const ANSWERS = [
  { answer: true, textId: 'shipmentTracking.form.yes' },
  { answer: false, textId: 'shipmentTracking.form.no' },
];

export const ShipmentTrackingFormScreen = () => {
  const goBack = useGoBack();
  const form = useShipmentForm();
  return (
    <ShipmentPage
      button={
        <LMButton
          disabled={form.isBusy || !form.isReady}
          I18nId="shipmentTracking.form.submit"
          loading={form.isBusy}
          onPress={form.onSubmitPress}
          semiRounded
          type="primary"
        />
      }
      onBackPress={goBack}
      titleId="shipmentTracking.form.title"
    >
      <LMKeyboardAwareScrollView
        contentContainerStyle={s.pa3}
        extraScrollHeight={sizes.pa3}
        keyboardShouldPersistTaps="handled"
      >
        <LMText
          accessibilityRole="header"
          I18nId="shipmentTracking.form.subtitle"
          style={[s.f3, s.b, s.mb3]}
        />
        <LMSeparator />
        <SectionTitle I18nId="shipmentTracking.form.orderPrompt" />
        {ANSWERS.map(({ answer, textId }) => (
          <View key={textId} style={[s.flx_row, s.aic, s.mt3]}>
            <LMRadioButton
              accessibilityLabel={t(textId)}
              onPress={() => form.onAnswer(answer)}
              selected={form.isLMOrder === answer}
            />
            <LMText aria-hidden I18nId={textId} style={[s.f5, s.ml3]} />
          </View>
        ))}
        {form.isLMOrder ? <OrderSection form={form} /> : null}
        {form.asksForShipping ? <ShippingSection form={form} /> : null}
      </LMKeyboardAwareScrollView>
    </ShipmentPage>
  );
};
