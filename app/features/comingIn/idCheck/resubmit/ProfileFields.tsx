import { t } from '#/core/i18n/I18n';
import { LMValidatedNewDateInput } from '#/core/sharedComponents/dates/LMValidatedNewDateInput';
import { LMValidatedTextInput } from '#/core/sharedComponents/inputs/LMValidatedTextInput';
import { AddressRow } from '#/features/comingIn/register/address/AddressRow';
import { Caption } from '../page/Caption';
import type { useProfileForm } from './useProfileForm';

/** Names, date of birth and address in boxes. */
export const ProfileFields = ({ form }: { form: ReturnType<typeof useProfileForm> }) => {
  const { nameInput, dateInput, addressRow } = form;
  return (
    <>
      <LMValidatedTextInput
        {...nameInput('givenNames')}
        placeholder={t('register.nameContainer.givenNamePlaceholder')}
        testID="firstNameInput"
      />
      <LMValidatedTextInput
        {...nameInput('otherGivenNames')}
        placeholder={t('register.nameContainer.middleNamePlaceholder')}
        testID="otherGivenNamesInput"
      />
      <LMValidatedTextInput
        {...nameInput('surname')}
        placeholder={t('register.nameContainer.surnamePlaceholder')}
        testID="lastNameInput"
      />
      <Caption bold capitals I18nId="register.nameContainer.DOB" />
      <LMValidatedNewDateInput
        {...dateInput}
        accessibilityLabel={t('register.nameContainer.DOB')}
        testID="dobInput"
      />
      <AddressRow text={addressRow.text} error={addressRow.error} onPress={addressRow.open} />
    </>
  );
};
