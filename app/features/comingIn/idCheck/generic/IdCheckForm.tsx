import { getNzDisabledDocType } from '#/core/featureFlags/fieldSelectors';
import { t } from '#/core/i18n/I18n';
import { showLicenceHelp, showMedicareHelp } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMPicker } from '#/core/sharedComponents/pickers/LMPicker';
import { LMPickerNew } from '#/core/sharedComponents/pickers/LMPickerNew';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { SkipLink } from '../components/SkipLink';
import { ChoiceBox, ChoiceLine } from '../fields/choiceFaces';
import { CheckBody, Paragraph } from '../page/CheckPage';
import { CentredSpinner } from '../page/controls';
import { getNzPolicyV2Enabled } from '../selectors';
import { NzLicenseFormFields, NzLicenseFormFieldsV2 } from './fields/licenceFields';
import { MedicareFormFields } from './fields/MedicareFormFields';
import { PassportFormFields, PassportFormFieldsV2 } from './fields/passportFields';
import { useIdCheckForm } from './useIdCheckForm';

interface Props {
  isPosting: boolean;
  errorMessage: string | null;
  onClose: () => void;
}

type Form = ReturnType<typeof useIdCheckForm>;

const DocumentFields = ({ form }: { form: Form }) => {
  const { selectedIdType: kind, countryCode, hasSeveralKinds } = form;
  // New Zealand's list holds in every country.
  const disabled = useAppSelector(getNzDisabledDocType) ?? [];

  if (kind === 'driverLicence' && countryCode === 'AU') return null;
  if (kind === 'driverLicence' && countryCode === 'NZ' && !disabled.includes('driversLicense')) {
    return (
      <NzLicenseFormFields
        {...form.licence}
        nameFieldsEditable={hasSeveralKinds}
        showHelp={stateCode => NavigationService.dispatch(showLicenceHelp(stateCode))}
      />
    );
  }
  if (kind === 'medicare' && !disabled.includes('medicare')) {
    return (
      <MedicareFormFields
        {...form.medicare}
        showHelp={() => NavigationService.dispatch(showMedicareHelp())}
      />
    );
  }
  if (kind === 'passport' && !disabled.includes('passport')) {
    return (
      <PassportFormFields
        {...form.passport}
        nameFieldsEditable={countryCode !== 'NZ' || hasSeveralKinds}
      />
    );
  }
  return <Paragraph I18nId="idCheck.passportFormFields.identificationUnavailable" />;
};

const StandardLayout = ({ form, isPosting, errorMessage }: Props & { form: Form }) => (
  <CheckBody headingId="idCheck.idCheckForm.title">
    <Paragraph I18nId="idCheck.idCheckForm.verify" />
    <LMPicker
      {...form.picker}
      renderInput={() => (
        <ChoiceLine label={form.picker.selectedItem?.label} isFixed={!form.hasSeveralKinds} />
      )}
    />
    {errorMessage && !isPosting ? (
      <LMErrorText style={[s.f6, s.mt3]}>{errorMessage}</LMErrorText>
    ) : null}
    {isPosting ? <CentredSpinner /> : <DocumentFields form={form} />}
  </CheckBody>
);

const PolicyV2Layout = ({ form, isPosting, errorMessage, onClose }: Props & { form: Form }) => {
  if (isPosting) return <CentredSpinner />;
  const { selectedIdType: kind, picker, detailsFromProfile } = form;
  const shared = { onClose, errorMessage, detailsFromProfile };
  const title = t('idCheck.idCheckForm.containerTitle');
  return (
    <CheckBody headingId="idCheck.titleV2">
      <Paragraph I18nId="idCheck.idCheckForm.verifyV2" />
      <LMPickerNew
        {...picker}
        name={title}
        containerTitle={title}
        renderInput={() => <ChoiceBox label={picker.selectedItem?.label} placeholder={title} />}
      />
      {kind === 'driverLicence' && (
        <NzLicenseFormFieldsV2
          {...form.licence}
          {...shared}
          nameFieldsEditable={form.hasSeveralKinds}
        />
      )}
      {kind === 'passport' && <PassportFormFieldsV2 {...form.passport} {...shared} />}
      {!kind && <SkipLink onPress={onClose} />}
    </CheckBody>
  );
};

export const IdCheckForm = (props: Props) => {
  const form = useIdCheckForm();
  const Layout = useAppSelector(getNzPolicyV2Enabled) ? PolicyV2Layout : StandardLayout;
  return <Layout {...props} form={form} />;
};
