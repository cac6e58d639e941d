import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { settings } from '#/core/config/settings';
import { getRegisterMarketingOptEnabled } from '#/core/featureFlags/selectors';
import { straightenApostrophes } from '#/core/helpers/straightenApostrophes';
import { useFocusWhenShown } from '#/core/helpers/useFocusWhenShown';
import { t } from '#/core/i18n/I18n';
import { LMOnboardingContainer } from '#/core/sharedComponents/containers/LMOnboardingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMValidatedDateInput } from '#/core/sharedComponents/dates/LMValidatedDateInput';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { registerStep1WithNationalId, subscriptionNew } from '../actions';
import { RegisterFooter } from '../components/RegisterFooter';
import { getIsFetching } from '../selectors';
import { NAME_INPUT, NATIONAL_ID_INPUT } from './inputSettings';
import { LegalContainer } from './LegalContainer';
import { MarketingTickBox } from './MarketingTickBox';
import { toBareId } from './profileChecks';
import { useProfileCountry } from './useProfileCountry';
import { useProfileErrors } from './useProfileErrors';

const NO_NAMES = { givenNames: '', otherGivenNames: '', surname: '' };

/** The profile step of the first generation. Its checks are the saga's. */
export const RegisterNameContainer = () => {
  const dispatch = useAppDispatch();
  const { collectsNationalId, isMonthFirst } = useProfileCountry();
  const offersMarketing = useAppSelector(getRegisterMarketingOptEnabled);
  const isFetching = useAppSelector(getIsFetching);
  const errors = useProfileErrors();
  const [names, setNames] = useState(NO_NAMES);
  const [dob, setDob] = useState('');
  const [nationalId, setNationalId] = useState<string>();
  const [isTicked, setIsTicked] = useState(false);
  const otherNamesField = useRef<TextInput>(null);
  const surnameField = useRef<TextInput>(null);
  const dateField = useRef<{ focus: () => void }>(null);
  const idField = useRef<TextInput>(null);
  const [givenNamesField, leaveFocus] = useFocusWhenShown();

  const nameProps = (field: keyof typeof NO_NAMES) => ({
    ...NAME_INPUT,
    value: names[field],
    onChangeText: (text: string) =>
      setNames(held => ({ ...held, [field]: straightenApostrophes(text) })),
    onFocus: leaveFocus,
    testID: field,
    wrapperStyle: s.mt2,
  });
  const submit = () => {
    const person = [names.givenNames, names.surname, dob, names.otherGivenNames] as const;
    dispatch(registerStep1WithNationalId(...person, nationalId));
    if (offersMarketing) dispatch(subscriptionNew(...person, isTicked, nationalId));
  };

  return (
    <LMOnboardingContainer
      header={t('register.nameContainer.onboardingHeader')}
      style={pageMargins}
    >
      <LMValidatedInput
        {...nameProps('givenNames')}
        ref={givenNamesField}
        placeholder={t('register.nameContainer.givenNamePlaceholder')}
        error={errors.givenNames}
        onSubmitEditing={() => otherNamesField.current?.focus()}
      />
      <LMValidatedInput
        {...nameProps('otherGivenNames')}
        ref={otherNamesField}
        placeholder={t('register.nameContainer.otherNamesPlaceholder')}
        error={errors.otherGivenNames}
        onSubmitEditing={() => surnameField.current?.focus()}
      />
      <LMValidatedInput
        {...nameProps('surname')}
        ref={surnameField}
        placeholder={t('register.nameContainer.surnamePlaceholder')}
        error={errors.lastName}
        onSubmitEditing={() => dateField.current?.focus()}
      />
      <LMText I18nId="register.nameContainer.DOB" style={[s.f6, s.darkGray, s.mt4]} />
      <LMValidatedDateInput
        ref={dateField}
        value={dob}
        onChange={setDob}
        isMonthFirst={isMonthFirst}
        helper={t('register.nameContainer.errors.underAged', { appName: settings.appName })}
        error={errors.dob}
        accessibilityLabel={t('register.nameContainer.DOB')}
        onFocus={leaveFocus}
        onSubmitEditing={() => idField.current?.focus()}
        testID="dob"
      />
      {collectsNationalId ? (
        <LMValidatedInput
          {...NATIONAL_ID_INPUT}
          ref={idField}
          value={nationalId ?? ''}
          onChangeText={text => setNationalId(toBareId(text))}
          placeholder={t('register.nameContainer.nationalIdPlaceholder')}
          error={errors.nationalId}
          wrapperStyle={s.mt2}
        />
      ) : null}
      <LegalContainer customStyle={[s.f7, s.gray40, s.mt4]} />
      {offersMarketing ? <MarketingTickBox isTicked={isTicked} onChange={setIsTicked} /> : null}
      {errors.defaultError ? <LMErrorText style={s.mt3}>{errors.defaultError}</LMErrorText> : null}
      <RegisterFooter step={3} isLoading={isFetching} onPress={submit} testID="submitProfile" />
    </LMOnboardingContainer>
  );
};
