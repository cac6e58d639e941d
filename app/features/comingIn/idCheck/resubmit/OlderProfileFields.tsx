import { t } from '#/core/i18n/I18n';
import { LMValidatedDateInput } from '#/core/sharedComponents/dates/LMValidatedDateInput';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { s } from '#/core/styles/tachyons';
import { Caption } from '../page/Caption';
import type { NameField, ProfileDetailsForm } from './useProfileDetails';

interface Props {
  form: ProfileDetailsForm;
  autoFocus?: boolean;
  /** The date's return key. */
  onSubmit?: () => void;
}

/** Names and date of birth on lines. Nothing is checked before they are sent. */
export const OlderProfileFields = ({ form, autoFocus, onSubmit }: Props) => {
  const name = (field: NameField, placeholderId: string) => ({
    ...form.nameInput(field),
    testID: field,
    placeholder: t(placeholderId),
    wrapperStyle: s.mt2,
  });
  return (
    <>
      <LMValidatedInput
        {...name('givenNames', 'register.nameContainer.givenNamePlaceholder')}
        autoFocus={autoFocus}
      />
      <LMValidatedInput
        {...name('otherGivenNames', 'register.nameContainer.otherNamesPlaceholder')}
      />
      <LMValidatedInput {...name('surname', 'register.nameContainer.surnamePlaceholder')} />
      <Caption capitals I18nId="register.nameContainer.DOB" />
      <LMValidatedDateInput
        {...form.dateInput}
        accessibilityLabel={t('register.nameContainer.DOB')}
        helper={t('register.nameContainer.errors.underAged')}
        onSubmitEditing={onSubmit}
      />
    </>
  );
};
