import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { showHelpCenterIdCheck } from '#/features/service/helpCentre/actions';
import { SkipLink } from '../../components/SkipLink';
import { useAuWaysOut } from '../useAuWaysOut';
import { CheckButton, AuPage } from './AuPage';

/** Only a photo of a document, sent to the help desk, can verify the consumer now. */
export const IdCheckFailedAu = () => {
  const dispatch = useAppDispatch();
  const countryCode = useAppSelector(getCountryCode);
  const { skip } = useAuWaysOut();
  const foot = useAppSelector(getRegistrationRedesignV1Enabled) ? (
    <>
      <CheckButton
        I18nId="idCheck.idCheckFailed.submit"
        onPress={() => NavigationService.navigate('idCheckVerifyAccountWebView')}
      />
      <SkipLink onPress={skip} />
    </>
  ) : (
    <>
      <CheckButton
        I18nId="idCheck.auCreditHeader.submit"
        onPress={() => dispatch(showHelpCenterIdCheck(countryCode))}
      />
      <LMButton
        semiRounded
        type="secondary"
        I18nId="idCheck.auCreditHeader.later"
        onPress={skip}
        style={s.mt3}
      />
    </>
  );
  return (
    <AuPage
      titleId="idCheck.auCreditHeader.failedHeader"
      textId="idCheck.auCreditHeader.failedInstruction"
      corner={<LMCloseButton relative onPress={skip} />}
      foot={foot}
    />
  );
};
