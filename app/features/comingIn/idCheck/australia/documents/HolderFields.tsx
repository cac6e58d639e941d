import { View } from 'react-native';

import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { getFullName } from '#/core/helpers/names';
import { dateFormatter } from '#/core/i18n/dateFormatter';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import type { HolderField } from '../../fields/documentChecks';
import type { PassportConfig } from '../../getPassportConfig';
import { LabelledValue } from '../LabelledValue';
import { DocumentDate, DocumentText } from './DocumentInputs';
import type { HolderProps, NameFromProfile } from './types';
import type { Fields } from './useFieldsWithNotes';

export const isHolderField = (field?: string) =>
  ['givenNames', 'otherGivenNames', 'surname', 'dob'].includes(field ?? '');

export const holderInProfile = (profile: NameFromProfile) => ({
  givenNames: [profile.givenNames],
  otherGivenNames: [profile.otherGivenNames],
  surname: [profile.surname],
  dob: [profile.dob],
});

const PLACEHOLDER_IDS = {
  givenNames: 'idCheck.formFields.givenNamePlaceholder',
  otherGivenNames: 'idCheck.formFields.middleNamePlaceholder',
  surname: 'idCheck.formFields.surnamePlaceholder',
};

const OLDER_PLACEHOLDER_IDS = {
  givenNames: 'idCheck.auCreditHeader.firstNames',
  otherGivenNames: 'idCheck.auCreditHeader.middleNames',
  surname: 'idCheck.auCreditHeader.lastName',
};

interface Props extends HolderProps {
  fields: Fields<HolderField>;
  /** A passport's limits. */
  config?: PassportConfig;
  areNamesEditable?: boolean;
}

/** The names and the date of birth on a licence or a passport. */
export const HolderFields = ({
  fields: { text, date },
  config,
  areNamesEditable = true,
  showName,
  setInEdit,
}: Props) => {
  const isRedesigned = useAppSelector(getRegistrationRedesignV1Enabled);
  if (showName && !isRedesigned) {
    const valueOf = (field: HolderField) => text(field).value;
    return (
      <View style={s.mt4}>
        <LabelledValue
          labelId="idCheck.auCreditHeader.legalName"
          value={getFullName(valueOf('givenNames'), valueOf('otherGivenNames'), valueOf('surname'))}
        />
        <LabelledValue
          labelId="register.nameContainer.DOB"
          value={dateFormatter.formatAsPreferredDateByCountry(valueOf('dob'))}
        />
        <View style={[s.absolute, s.top_0, s.right_0]}>
          <LMBlueLink I18nId="idCheck.auCreditHeader.editShort" onPress={() => setInEdit(true)} />
        </View>
      </View>
    );
  }

  const { maxLength, hasMultipleGivenNames = true, isVerificationEnabled = true } = config ?? {};
  const nameInput = (name: keyof typeof PLACEHOLDER_IDS, next: HolderField) => (
    <DocumentText
      field={text(name, next)}
      placeholderId={(isRedesigned ? PLACEHOLDER_IDS : OLDER_PLACEHOLDER_IDS)[name]}
      maxLength={name === 'otherGivenNames' ? undefined : maxLength?.[name]}
      editable={areNamesEditable && (isVerificationEnabled || name === 'otherGivenNames')}
    />
  );
  return (
    <>
      {nameInput('givenNames', 'otherGivenNames')}
      {hasMultipleGivenNames ? nameInput('otherGivenNames', 'surname') : null}
      {nameInput('surname', 'dob')}
      <DocumentDate
        field={date('dob')}
        labelId="idCheck.formFields.dob"
        editable={isVerificationEnabled}
      />
    </>
  );
};
