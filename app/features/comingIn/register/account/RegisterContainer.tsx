import { DEFAULT_COUNTRY_CODE_BY_LOCALE } from '#/core/constants/locales';
import { useFocusWhenShown } from '#/core/helpers/useFocusWhenShown';
import { I18n, t } from '#/core/i18n/I18n';
import { LMOnboardingContainer } from '#/core/sharedComponents/containers/LMOnboardingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMMobileInput } from '#/core/sharedComponents/inputs/LMMobileInput';
import { LMSecuredInput } from '#/core/sharedComponents/inputs/LMSecuredInput';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { RegisterFooter } from '../components/RegisterFooter';
import { useAccountForm } from './useAccountForm';

/** The account step of the first generation. */
export const RegisterContainer = () => {
  const country = useAppSelector(getCountryCode);
  const { isFilledIn, isSending, serverErrors, submitIf, mobileField, ...fields } = useAccountForm({
    email: '',
    password: '',
    mobile: '',
    // Canadian French names no country, but the phone does.
    countryCode: DEFAULT_COUNTRY_CODE_BY_LOCALE[I18n.currentLocale()] ?? country,
  });
  const [emailField, leaveFocus] = useFocusWhenShown();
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
        onFocus={leaveFocus}
      />
      <LMMobileInput
        {...fields.mobileProps}
        componentRef={mobileField}
        error={serverErrors.mobile}
        onChange={leaveFocus}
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
