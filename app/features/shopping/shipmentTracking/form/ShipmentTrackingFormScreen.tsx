import { TouchableOpacity } from 'react-native';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMKeyboardAwareScrollView } from '#/core/sharedComponents/containers/LMKeyboardAwareScrollView';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { RadioMark } from '#/core/sharedComponents/pickers/RadioMark';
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
          <TouchableOpacity
            key={textId}
            accessibilityRole="radio"
            aria-checked={form.isLMOrder === answer}
            onPress={() => form.onAnswer(answer)}
            style={[s.flx_row, s.aic, s.pt3]}
          >
            <RadioMark selected={form.isLMOrder === answer} />
            <LMText I18nId={textId} style={[s.f5, s.ml3]} />
          </TouchableOpacity>
        ))}
        {form.isLMOrder ? <OrderSection form={form} /> : null}
        {form.asksForShipping ? <ShippingSection form={form} /> : null}
      </LMKeyboardAwareScrollView>
    </ShipmentPage>
  );
};
