import { useRef } from 'react';
import type { TextInput } from 'react-native';

import { settings } from '#/core/config/settings';
import { getDobHelperTextEnabled } from '#/core/featureFlags/selectors';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { LMValidatedNewDateInput } from '#/core/sharedComponents/dates/LMValidatedNewDateInput';
import { LMValidatedTextInput } from '#/core/sharedComponents/inputs/LMValidatedTextInput';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { NAME_INPUT, NATIONAL_ID_INPUT } from './inputSettings';
import { useProfileCountry } from './useProfileCountry';
import type { useProfileForm } from './useProfileForm';

export const ProfileFields = ({ form }: { form: ReturnType<typeof useProfileForm> }) => {
  const { country, collectsNationalId, isMonthFirst } = useProfileCountry();
  const explainsDate = useAppSelector(getDobHelperTextEnabled);
  const middleName = useRef<TextInput>(null);
  const lastName = useRef<TextInput>(null);
  const date = useRef<TextInput>(null);

  const getDateHint = () => {
    if (!explainsDate) {
      const dob = form.wasDateCompleted ? form.values.dob : '';
      return dateFormatter.formatAsPreferredDateByCountry(dob, country);
    }
    return isMonthFirst
      ? t('sharedComponents.dobHint.hint_us', { appName: settings.appName })
      : t('sharedComponents.dobHint.hint');
  };
  return (
    <>
      <LMValidatedTextInput
        {...NAME_INPUT}
        {...form.nameProps('givenNames')}
        placeholder={t('register.nameContainer.givenNamePlaceholder')}
        onSubmitEditing={() => middleName.current?.focus()}
        testID="givenNames"
      />
      <LMValidatedTextInput
        {...NAME_INPUT}
        {...form.nameProps('otherGivenNames')}
        ref={middleName}
        placeholder={t('register.nameContainer.middleNamePlaceholder')}
        onSubmitEditing={() => lastName.current?.focus()}
        testID="otherGivenNames"
      />
      <LMValidatedTextInput
        {...NAME_INPUT}
        {...form.nameProps('lastName')}
        ref={lastName}
        placeholder={t('register.nameContainer.surnamePlaceholder')}
        onSubmitEditing={() => date.current?.focus()}
        testID="surname"
      />
      <LMText semibold I18nId="register.nameContainer.DOB" style={[s.f6, s.mt3]} />
      <LMValidatedNewDateInput
        {...form.dateProps}
        accessibilityLabel={t('register.nameContainer.DOB')}
        ref={date}
        isMonthFirst={isMonthFirst}
        helper={getDateHint()}
        testID="dob"
      />
      {collectsNationalId ? (
        <LMValidatedTextInput
          {...NATIONAL_ID_INPUT}
          {...form.nationalIdProps}
          placeholder={t('register.nameContainer.nationalIdPlaceholder')}
        />
      ) : null}
    </>
  );
};
