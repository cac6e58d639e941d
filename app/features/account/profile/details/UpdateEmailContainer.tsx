import { Keyboard } from 'react-native';

import { isValidEmail } from '#/core/helpers/validators/isValidEmail';
import { t } from '#/core/i18n/I18n';
import { LMValidatedTextInput } from '#/core/sharedComponents/inputs/LMValidatedTextInput';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { startUpdateConsumerEmail } from '#/features/account/consumer/actions';
import { getEmail } from '#/features/account/consumer/selectors';
import { ContactFormPage } from './ContactFormPage';
import { useContactForm } from './useContactForm';

export const UpdateEmailContainer = () => {
  const dispatch = useAppDispatch();
  const form = useContactForm({
    current: useAppSelector(getEmail) ?? '',
    validate: isValidEmail,
    start: 'consumer/START_UPDATE_EMAIL',
  });

  const onSubmitPressed = () => {
    Keyboard.dismiss();
    dispatch(startUpdateConsumerEmail(form.value));
  };
  return (
    <ContactFormPage
      header={t('consumer.deliveryAddress.updateEmail.headerV2')}
      form={form}
      onSubmit={onSubmitPressed}
    >
      <LMValidatedTextInput
        placeholder={t('register.onboardingScreen.email')}
        value={form.value}
        onChangeText={text => form.change(text.trim())}
        clearInput={form.clear}
        error={form.error}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        wrapperStyle={s.mt3}
        testID="newEmail"
      />
    </ContactFormPage>
  );
};
