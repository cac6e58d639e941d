import { getAuDLCardNumberState } from '#/core/featureFlags/fieldSelectors';
import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { isValidDob } from '#/core/helpers/validators/dates';
import { isValidAusLicence, isValidAusLicenceCardNumber } from '#/core/helpers/validators/licences';
import { t } from '#/core/i18n/I18n';
import { showLicenceHelp } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import type { HolderField } from '../../fields/documentChecks';
import { HelpLink } from '../../fields/HelpLink';
import { nameChecks } from '../../fields/nameChecks';
import type { DriverLicence } from '../../types';
import { DocumentFooter } from './DocumentFooter';
import { DocumentText } from './DocumentInputs';
import { FirstChoicePicker } from './FirstChoicePicker';
import { HolderFields, holderInProfile, isHolderField } from './HolderFields';
import type { DocumentFormProps, HolderProps } from './types';
import { useFieldsWithNotes } from './useFieldsWithNotes';

type Field = HolderField | 'licenceNumber' | 'dlCardNumber';

interface Props extends DocumentFormProps, HolderProps {
  driverLicence: DriverLicence;
  onDriverLicenceChange: (driverLicence: DriverLicence) => void;
}

const STATES = ['NSW', 'QLD', 'SA', 'TAS', 'VIC', 'WA', 'ACT', 'NT'];
const LONGEST_NUMBER = 10;

export const AuLicenseFormFields = ({
  driverLicence,
  onDriverLicenceChange,
  nameFromProfile,
  onSubmit,
  errorMessage,
  ...holder
}: Props) => {
  const { stateCode = '', licenceNumber = '', dlCardNumber = '', dob = '' } = driverLicence;
  const isRedesigned = useAppSelector(getRegistrationRedesignV1Enabled);
  const hasCardNumber = useAppSelector(getAuDLCardNumberState)?.includes(stateCode);
  const fields = useFieldsWithNotes<Field, DriverLicence>({
    record: driverLicence,
    onChange: onDriverLicenceChange,
    inProfile: holderInProfile(nameFromProfile),
  });

  const submit = () => {
    const { isValid, failed } = fields.validate(
      [
        ...nameChecks(driverLicence, 'licence'),
        ['licenceNumber', isValidAusLicence(licenceNumber, stateCode)],
        ['dlCardNumber', isValidAusLicenceCardNumber(dlCardNumber, stateCode)],
        ['dob', isValidDob(dob)],
      ],
      hasCardNumber ? [] : ['dlCardNumber'],
    );
    if (isValid) onSubmit();
    else if (isHolderField(failed)) holder.setInEdit(true);
  };

  return (
    <>
      <FirstChoicePicker
        choices={STATES}
        choice={stateCode}
        onChoose={code => onDriverLicenceChange({ ...driverLicence, stateCode: code })}
        placeholder={isRedesigned ? t('idCheck.formFields.state') : 'State'}
        title={t('idCheck.formFields.stateSelector')}
      />
      {stateCode ? (
        <>
          <DocumentText
            field={fields.text('licenceNumber')}
            placeholderId="idCheck.formFields.licenceNumber"
            maxLength={LONGEST_NUMBER}
          />
          {hasCardNumber ? (
            <DocumentText
              field={fields.text('dlCardNumber')}
              placeholderId="idCheck.formFields.dlCardNumber"
              maxLength={LONGEST_NUMBER}
            />
          ) : null}
          <HelpLink onPress={() => NavigationService.dispatch(showLicenceHelp(stateCode))} />
          <HolderFields {...holder} fields={fields} />
          <DocumentFooter
            errorMessage={errorMessage}
            allFieldsFilled={
              fields.areFilled('givenNames', 'surname', 'dob', 'licenceNumber') &&
              (!hasCardNumber || fields.areFilled('dlCardNumber'))
            }
            onPress={submit}
          />
        </>
      ) : null}
    </>
  );
};
