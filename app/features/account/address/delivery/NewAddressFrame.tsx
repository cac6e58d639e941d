import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { useFocusWhenShown } from '#/core/helpers/useFocusWhenShown';
import { isValidPhoneNumber } from '#/core/helpers/validators/isValidPhoneNumber';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMSwitch } from '#/core/sharedComponents/pickers/LMSwitch';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getErrorMessage } from '#/features/account/consumer/selectors';
import { useWithoutOldErrors } from '../useWithoutOldErrors';
import type { useDeliveryDraft } from './useDeliveryDraft';

interface Props extends Pick<ReturnType<typeof useDeliveryDraft>, 'draft' | 'change'> {
  /** How the address is entered. */
  children: ReactNode;
  /** Under the error. */
  link?: ReactNode;
  /** Without it there is no button. */
  onSave?: () => void;
}

/** What the search and the form for a new delivery address have around them. */
export const NewAddressFrame = ({ draft, change, children, link, onSave }: Props) => {
  const errorMessage = useAppSelector(getErrorMessage);
  const [phoneError, setPhoneError] = useState<string>();
  const [nameField, leaveFocus] = useFocusWhenShown();
  useWithoutOldErrors();

  const changePhone = (phoneNumber: string) => {
    const { isValid, description } = isValidPhoneNumber(phoneNumber);
    setPhoneError(isValid ? undefined : description);
    change({ phoneNumber });
  };
  const preferredLabel = t('consumer.deliveryAddress.addDeliveryAddress.setAsPreferred');
  return (
    <LMLoadingContainer
      scroll
      keyboardShouldPersistTaps="handled"
      header={t('consumer.deliveryAddress.addDeliveryAddress.header')}
      style={pageMargins}
    >
      <LMValidatedInput
        ref={nameField}
        placeholder={t('consumer.deliveryAddress.addDeliveryAddress.name')}
        testID="deliveryName"
        value={draft.name}
        onChangeText={name => change({ name })}
        wrapperStyle={s.mt2}
      />
      <View onFocus={leaveFocus}>
        <LMValidatedInput
          placeholder={t('consumer.deliveryAddress.addDeliveryAddress.phoneNumber')}
          testID="deliveryPhone"
          keyboardType="numeric"
          value={draft.phoneNumber}
          onChangeText={changePhone}
          error={phoneError}
          wrapperStyle={s.mt2}
        />
        {children}
      </View>
      {errorMessage ? <LMErrorText style={s.mv2}>{errorMessage}</LMErrorText> : null}
      {link}
      <LMSeparator />
      <View style={[s.flx_row, s.aic, s.mv3]}>
        <LMText style={[s.flx_i, s.f5, s.mr2]}>{preferredLabel}</LMText>
        <LMSwitch
          accessibilityLabel={preferredLabel}
          value={draft.preferred}
          onValueChange={preferred => change({ preferred })}
        />
      </View>
      {onSave ? (
        <LMButton
          semiRounded
          I18nId="consumer.deliveryAddress.addDeliveryAddress.cta.save"
          onPress={onSave}
          style={s.mv3}
          testID="confirmAddress"
        />
      ) : null}
    </LMLoadingContainer>
  );
};
