import { SafeAreaView } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMModalContainer } from '#/core/sharedComponents/containers/LMModalContainer';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { showHelpCenterIdCheck } from '#/features/service/helpCentre/actions';
import { CheckPage, Paragraph } from '../page/CheckPage';
import { CentredSpinner } from '../page/controls';
import { FullScreen } from '../page/FullScreen';
import { useLogEveryDrawing } from '../page/useLogEveryDrawing';
import { WaitingIllustration } from './pictures';
import { useWaitingScreen, VIEW_EVENTS } from './useWaitingScreen';

const Reasons = ({ isOpen, mayUpdate }: { isOpen: boolean; mayUpdate: boolean }) => {
  if (isOpen) {
    const sections = mayUpdate ? ['section1', 'section2', 'section3'] : ['section7', 'section8'];
    return sections.map(key => (
      <Paragraph key={key} I18nId={`idCheck.biometric.description.${key}`} />
    ));
  }
  if (!mayUpdate) return null;
  return (
    <>
      <Paragraph I18nId="idCheck.biometric.description.section4" />
      <Paragraph>
        {t('idCheck.biometric.description.section5a').trim()}{' '}
        <LMText I18nId="idCheck.biometric.description.section5b" style={[s.f5, s.b]} />{' '}
        {t('idCheck.biometric.description.section5c').trim()}
      </Paragraph>
      <Paragraph I18nId="idCheck.biometric.description.section6" />
    </>
  );
};

export const BiometricContainer = () => {
  const dispatch = useAppDispatch();
  const countryCode = useAppSelector(getCountryCode);
  const { stage, isOpen, mayUpdate, scanButton, logUpdate, retry, close } =
    useWaitingScreen('docTypeContainer');
  useLogEveryDrawing(VIEW_EVENTS[stage]);

  const submitDocuments = () => {
    amplitudeClient.logEvent('Verify your identity - Submit Documents - Clicked');
    dispatch(showHelpCenterIdCheck(countryCode));
  };
  const update = () => {
    logUpdate();
    NavigationService.navigate('resubmitProfileContainer');
  };
  const skip = <LMBlueLink I18nId="idCheck.biometric.skip" onPress={close} />;

  if (stage === 'waiting') {
    return (
      <LMModalContainer onClose={close} scroll={false}>
        <SafeAreaView edges={['bottom']} style={s.flx_i}>
          <CheckPage
            headingId="idCheck.biometric.modal.header"
            picture={
              <>
                <WaitingIllustration />
                <Paragraph I18nId="idCheck.biometric.modal.notify" style={s.tc} />
              </>
            }
            foot={
              <LMButton semiRounded I18nId="idCheck.biometric.modal.continue" onPress={close} />
            }
          />
        </SafeAreaView>
      </LMModalContainer>
    );
  }
  return (
    <FullScreen>
      {stage === 'submitting' && <CentredSpinner />}
      {stage === 'tryAgain' && (
        <CheckPage
          corner={skip}
          headingId="idCheck.biometric.headerFail"
          foot={<LMButton semiRounded I18nId="idCheck.biometric.retry" onPress={retry} />}
        />
      )}
      {stage === 'verify' && (
        <CheckPage
          corner={skip}
          headingId="idCheck.biometric.headerVerify"
          foot={
            <>
              {isOpen ? (
                <LMButton semiRounded I18nId="idCheck.biometric.scanId" {...scanButton} />
              ) : (
                <LMButton semiRounded I18nId="idCheck.biometric.submit" onPress={submitDocuments} />
              )}
              {mayUpdate && (
                <LMButton
                  semiRounded
                  type="transparent-dark"
                  I18nId="idCheck.biometric.update"
                  onPress={update}
                  style={s.mt3}
                />
              )}
            </>
          }
        >
          <Reasons isOpen={isOpen} mayUpdate={mayUpdate} />
        </CheckPage>
      )}
    </FullScreen>
  );
};
