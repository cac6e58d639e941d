import { amplitudeClient } from '#/core/analytics/facade';
import { useViewEvent } from '#/core/analytics/useViewEvent';
import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { verifyCreditHeader } from '../../actions';
import { SkipLink } from '../../components/SkipLink';
import { AuPage, ContinueButton } from './AuPage';

interface Props {
  isPosting: boolean;
  /** Chooses the documents instead. */
  setInHard: (isInHard: boolean) => void;
  onClose: () => void;
}

/** Asks for the consent to a check of the profile by a credit reporting agency. */
export const CreditHeaderContainer = ({ isPosting, setInHard, onClose }: Props) => {
  const dispatch = useAppDispatch();
  const isRedesigned = useAppSelector(getRegistrationRedesignV1Enabled);
  useViewEvent('Id check - AU Credit Header - Viewed');
  const [onCreditHeaderCheck] = useActOnce(() => {
    amplitudeClient.logEvent('Id check - AU Credit Header - Clicked');
    dispatch(verifyCreditHeader());
  }, isPosting);

  return (
    <AuPage
      titleId="idCheck.auCreditHeader.verify"
      textId="idCheck.auCreditHeader.verifyHint"
      isLoading={isPosting}
      foot={
        <>
          <ContinueButton onPress={onCreditHeaderCheck} />
          {isRedesigned ? <SkipLink onPress={onClose} /> : null}
        </>
      }
    >
      <LMText I18nId="idCheck.auCreditHeader.verifyHint2" style={[s.f6, s.gray40, s.mt4]}>
        <InlineLink
          I18nId="idCheck.auCreditHeader.verifyHint3"
          onPress={() => setInHard(true)}
          style={[s.f6, s.b]}
        />
        {t('idCheck.auCreditHeader.verifyHint4')}
      </LMText>
    </AuPage>
  );
};
