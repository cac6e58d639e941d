import { Keyboard } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMValidatedDateInput } from '#/core/sharedComponents/dates/LMValidatedDateInput';
import { LMValidatedNewDateInput } from '#/core/sharedComponents/dates/LMValidatedNewDateInput';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMValidatedTextInput } from '#/core/sharedComponents/inputs/LMValidatedTextInput';
import { licenceChecks, type LicenceField, SHORTEST_NAME_V2 } from '../../fields/documentChecks';
import { HelpLink } from '../../fields/HelpLink';
import { useDocumentFields } from '../../fields/useDocumentFields';
import { Caption } from '../../page/Caption';
import type { DriverLicence } from '../../types';
import { Foot, FootV2, type PolicyV2Props } from './parts';
import { type HolderDetails, submitOrConfirmChange } from './submitOrConfirmChange';

interface Props {
  driverLicence: DriverLicence;
  onDriverLicenceChange: (licence: DriverLicence) => void;
  onSubmit: () => void;
  nameFieldsEditable: boolean;
}

const useLicenceFields = ({ driverLicence, onDriverLicenceChange, nameFieldsEditable }: Props) => {
  const editable = nameFieldsEditable;
  return {
    ...useDocumentFields<LicenceField>(driverLicence, onDriverLicenceChange),
    first: { placeholder: t('idCheck.formFields.firstName'), editable },
    middle: { placeholder: t('idCheck.formFields.middleName'), editable },
    last: { placeholder: t('idCheck.formFields.lastName'), editable },
    number: { placeholder: t('idCheck.formFields.licenceNumber'), maxLength: 8 },
    version: { placeholder: t('idCheck.formFields.licenceVersion'), maxLength: 3 },
  };
};

export const NzLicenseFormFields = (props: Props & { showHelp: (stateCode: string) => void }) => {
  const { driverLicence, onSubmit, showHelp } = props;
  const { line, date, validate, first, middle, last, number, version } = useLicenceFields(props);
  const verify = () => {
    if (validate(licenceChecks(driverLicence)).isValid) onSubmit();
  };
  return (
    <>
      <HelpLink onPress={() => showHelp('NZ')} />
      <LMValidatedInput {...line('givenNames')} {...first} />
      <LMValidatedInput {...line('otherGivenNames')} {...middle} />
      <LMValidatedInput {...line('surname')} {...last} />
      <Caption capitals I18nId="idCheck.formFields.dob" />
      <LMValidatedDateInput {...date('dob')} accessibilityLabel={t('idCheck.formFields.dob')} />
      <LMValidatedInput {...line('licenceNumber', 'versionNumber')} {...number} />
      <LMValidatedInput {...line('versionNumber')} {...version} />
      <Foot I18nId="idCheck.formFields.verify" onVerify={verify} />
    </>
  );
};

export const NzLicenseFormFieldsV2 = (
  props: Props & PolicyV2Props & { detailsFromProfile: HolderDetails },
) => {
  const { driverLicence, detailsFromProfile, onSubmit, onClose, errorMessage } = props;
  const { text, date, validate, first, middle, last, number, version } = useLicenceFields(props);
  const verify = () => {
    if (!validate(licenceChecks(driverLicence, SHORTEST_NAME_V2)).isValid) return;
    submitOrConfirmChange(driverLicence, detailsFromProfile, { onSubmit, isPassport: false });
  };
  return (
    <>
      <LMValidatedTextInput {...text('givenNames', 'otherGivenNames')} {...first} />
      <LMValidatedTextInput {...text('otherGivenNames', 'surname')} {...middle} />
      <LMValidatedTextInput {...text('surname', 'dob')} {...last} />
      <Caption bold capitals I18nId="idCheck.formFields.dob" />
      <LMValidatedNewDateInput
        {...date('dob')}
        accessibilityLabel={t('idCheck.formFields.dob')}
        onComplete={() => Keyboard.dismiss()}
        testID="dobInput"
      />
      <LMValidatedTextInput {...text('licenceNumber', 'versionNumber')} {...number} />
      <LMValidatedTextInput {...text('versionNumber')} {...version} />
      <FootV2
        I18nId="idCheck.formFields.verify"
        onVerify={verify}
        onClose={onClose}
        errorMessage={errorMessage}
      />
    </>
  );
};
