import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { ButtonV2 } from '../../page/controls';
import { IdCheckConsent } from './IdCheckConsent';

interface Props {
  errorMessage?: string | null;
  allFieldsFilled: boolean;
  /** Where the older form words its consent in its own way. */
  olderConsentId?: string;
  onPress: () => void;
}

export const DocumentFooter = ({ errorMessage, allFieldsFilled, olderConsentId, onPress }: Props) =>
  useAppSelector(getRegistrationRedesignV1Enabled) ? (
    <>
      {errorMessage ? <LMErrorText style={[s.mt4, s.mb0]}>{errorMessage}</LMErrorText> : null}
      <IdCheckConsent />
      <ButtonV2
        I18nId="idCheck.formFields.agreeContinue"
        disabled={!allFieldsFilled}
        onPress={onPress}
      />
    </>
  ) : (
    <>
      <IdCheckConsent openingId={olderConsentId} />
      <LMButton semiRounded I18nId="idCheck.auCreditHeader.agree" onPress={onPress} />
    </>
  );
