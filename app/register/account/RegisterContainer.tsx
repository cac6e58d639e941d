import { useRef } from 'react';
import type { TextInput } from 'react-native';

import { settings } from '../../config/settings';
import { DEFAULT_COUNTRY_CODE_BY_LOCALE } from '../../constants/locales';
import { DEFAULT_COUNTRY_CODES_BY_REGION } from '../../constants/regions';
import { I18n, t } from '../../i18n/I18n';
import { useFirstFocus } from '../../login/useFirstFocus';
import { LMOnboardingContainer } from '../../sharedComponents/containers/LMOnboardingContainer';
import { pageMargins } from '../../sharedComponents/containers/pageMargins';
import { LMMobileInput } from '../../sharedComponents/inputs/LMMobileInput';
import { LMSecuredInput } from '../../sharedComponents/inputs/LMSecuredInput';
import { LMValidatedInput } from '../../sharedComponents/inputs/LMValidatedInput';
import { LMErrorText } from '../../sharedComponents/text/LMErrorText';
import { s } from '../../styles/tachyons';
import { RegisterFooter } from '../components/RegisterFooter';
import { useAccountForm } from './useAccountForm';

/** The account step of the first generation. */
export const RegisterContainer = () => {
  const { isFilledIn, isSending, serverErrors, submitIf, mobileField, ...fields } = useAccountForm({
    email: '',
    password: '',
    mobile: '',
    countryCode:
      DEFAULT_COUNTRY_CODE_BY_LOCALE[I18n.currentLocale()] ??
      DEFAULT_COUNTRY_CODES_BY_REGION[settings.defaultRegion],
  });
  const emailField = useRef<TextInput>(null);
  const keepFocus = useFirstFocus(emailField, true);
  const submit = () => submitIf(isFilledIn);

  return (
    <LMOnboardingContainer header={t('register.form.header')} style={pageMargins}>
      <LMValidatedInput
        {...fields.emailProps}
        ref={emailField}
        placeholder={t('register.form.emailPlaceholder')}
        error={serverErrors.email}
      />
      <LMSecuredInput
        {...fields.passwordProps}
        placeholder={t('register.form.passwordPlaceholder')}
        error={serverErrors.password}
        onFocus={keepFocus}
      />
      <LMMobileInput
        {...fields.mobileProps}
        componentRef={mobileField}
        error={serverErrors.mobile}
        onChange={keepFocus}
        onSubmitEditing={submit}
      />
      <LMErrorText style={s.mt3}>{serverErrors.defaultError}</LMErrorText>
      <RegisterFooter
        step={1}
        testID="createAccount"
        disabled={!isFilledIn}
        isLoading={isSending}
        onPress={submit}
      />
    </LMOnboardingContainer>
  );
};
