import { t } from '#/core/i18n/I18n';
import { LMValidatedDateInput } from '#/core/sharedComponents/dates/LMValidatedDateInput';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMPicker } from '#/core/sharedComponents/pickers/LMPicker';
import { ChoiceLine } from '../../fields/choiceFaces';
import { HelpLink } from '../../fields/HelpLink';
import {
  hidesExpiryDay,
  MEDICARE_COLOURS,
  MEDICARE_NUMBER_LENGTH,
  medicareChecks,
  type MedicareField,
  REFERENCE_LENGTH,
} from '../../fields/medicareCard';
import { useDocumentFields } from '../../fields/useDocumentFields';
import { Caption } from '../../page/Caption';
import type { MedicareIdentity } from '../../types';
import { Foot } from './parts';

interface Props {
  medicareIdentity: MedicareIdentity;
  onMedicareIdentityChange: (card: MedicareIdentity) => void;
  onSubmit: () => void;
  showHelp: () => void;
}

const COLOURS = MEDICARE_COLOURS.map(label => ({ label, value: label }));

export const MedicareFormFields = ({
  medicareIdentity: card,
  onMedicareIdentityChange: onChange,
  onSubmit,
  showHelp,
}: Props) => {
  const { line, date, focus, validate } = useDocumentFields<MedicareField>(card, onChange);
  const { colour } = card;
  const verify = () => {
    if (validate(medicareChecks(card)).isValid) onSubmit();
  };
  return (
    <>
      {colour ? <HelpLink onPress={() => showHelp()} /> : null}
      <LMPicker
        items={COLOURS}
        selectedItem={{ label: colour }}
        onItemSelected={({ label }) => onChange({ ...card, colour: label })}
        renderInput={() => (
          <ChoiceLine label={colour} placeholder={t('idCheck.formFields.cardColour')} />
        )}
      />
      {colour ? (
        <>
          <LMValidatedInput
            {...line('name', 'dob')}
            placeholder={t('idCheck.formFields.fullName')}
          />
          <Caption capitals>Date of birth</Caption>
          <LMValidatedDateInput
            {...date('dob')}
            accessibilityLabel={t('idCheck.formFields.dob')}
            onComplete={() => focus('medicareNumber')}
          />
          <LMValidatedInput
            {...line('medicareNumber', 'referenceNumber')}
            placeholder={t('idCheck.formFields.medicareNumber')}
            keyboardType="numeric"
            maxLength={MEDICARE_NUMBER_LENGTH}
          />
          <LMValidatedInput
            {...line('referenceNumber', 'expiryDate')}
            placeholder={t('idCheck.formFields.referenceNumber')}
            keyboardType="numeric"
            maxLength={REFERENCE_LENGTH}
          />
          <Caption capitals>Valid to</Caption>
          <LMValidatedDateInput
            {...date('expiryDate')}
            accessibilityLabel={t('idCheck.auCreditHeader.validTo')}
            hideDay={hidesExpiryDay(card)}
          />
          <Foot I18nId="idCheck.formFields.verify" onVerify={verify} />
        </>
      ) : null}
    </>
  );
};
