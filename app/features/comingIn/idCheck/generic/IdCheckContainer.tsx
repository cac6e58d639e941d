import { type ReactNode, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { getUKIdRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { LMKeyboardAwareScrollView } from '#/core/sharedComponents/containers/LMKeyboardAwareScrollView';
import { LMModalContainer } from '#/core/sharedComponents/containers/LMModalContainer';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { showHelpCenterIdCheck } from '#/features/service/helpCentre/actions';
import { getAcceptedIdentityDocuments } from '../availableDocuments';
import { CentredSpinner } from '../page/controls';
import { FullScreen } from '../page/FullScreen';
import { useLogEveryDrawing } from '../page/useLogEveryDrawing';
import { IdCheckFailed } from '../resubmit/IdCheckFailed';
import * as selectors from '../selectors';
import { IdCheckForm } from './IdCheckForm';
import { IdCheckPreview } from './IdCheckPreview';
import { IdCheckSucceeded } from './IdCheckSucceeded';
import { useWaysOut } from './useWaysOut';

type Step = 'loading' | 'succeeded' | 'preview' | 'form' | 'failed';

const VIEW_EVENTS: Partial<Record<Step, string>> = {
  succeeded: 'Viewed ID Check Succeeded',
  failed: 'Viewed Unable To Verify ID',
};

interface FrameProps {
  scroll: boolean;
  onClose?: () => void;
  children: ReactNode;
}

const Frame = ({ scroll, onClose, children }: FrameProps) => {
  if (useAppSelector(getUKIdRegistrationRedesignV1Enabled)) {
    return (
      <FullScreen>
        {scroll ? (
          <LMKeyboardAwareScrollView
            keyboardShouldPersistTaps="always"
            contentContainerStyle={[s.pt5, { flexGrow: 1 }]}
          >
            {children}
          </LMKeyboardAwareScrollView>
        ) : (
          children
        )}
      </FullScreen>
    );
  }
  return (
    <LMModalContainer scroll={scroll} onClose={onClose}>
      {scroll ? (
        children
      ) : (
        <SafeAreaView edges={['bottom']} style={[s.flx_i, s.pt3]}>
          {children}
        </SafeAreaView>
      )}
    </LMModalContainer>
  );
};

export const IdCheckContainer = () => {
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(selectors.getIsFetching);
  const isPosting = useAppSelector(selectors.getIsPosting);
  const errorMessage = useAppSelector(selectors.getErrorMessage);
  const isIdVerified = useAppSelector(selectors.getIsIdVerified);
  const hasFailedIdCheck = useAppSelector(selectors.getIsIdFailed);
  const acceptedDocuments = useAppSelector(getAcceptedIdentityDocuments);
  const isPolicyV2 = useAppSelector(selectors.getNzPolicyV2Enabled);
  const countryCode = useAppSelector(getCountryCode);
  const { showSkipLink, close, continueAfterSuccess } = useWaysOut();
  const [showPreview, setShowPreview] = useState(true);

  const getStep = (): Step => {
    if (isFetching && showPreview) return 'loading';
    if (isIdVerified) return 'succeeded';
    if (hasFailedIdCheck) return 'failed';
    return showPreview ? 'preview' : 'form';
  };
  const step = getStep();
  useLogEveryDrawing(VIEW_EVENTS[step]);

  const help = {
    countryCode,
    showHelp: (country: string) => void dispatch(showHelpCenterIdCheck(country)),
  };
  const hasOwnSkipLinks = countryCode === 'NZ' && isPolicyV2 && !showPreview;
  return (
    <Frame
      scroll={!isIdVerified && !hasFailedIdCheck}
      onClose={hasOwnSkipLinks ? undefined : close}
    >
      {step === 'loading' && <CentredSpinner />}
      {step === 'preview' && (
        <IdCheckPreview
          {...help}
          showSkipLink={showSkipLink}
          onContinue={() => setShowPreview(false)}
          onClose={close}
        />
      )}
      {step === 'form' && (
        <IdCheckForm isPosting={isPosting} errorMessage={errorMessage} onClose={close} />
      )}
      {step === 'succeeded' && (
        <IdCheckSucceeded onContinue={continueAfterSuccess} onClose={close} />
      )}
      {step === 'failed' && (
        <IdCheckFailed
          {...help}
          acceptedDocuments={acceptedDocuments}
          onContinue={close}
          onClose={close}
        />
      )}
    </Frame>
  );
};
