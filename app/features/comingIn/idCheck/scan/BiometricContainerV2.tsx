import { useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { s } from '#/core/styles/tachyons';
import { SkipLink } from '../components/SkipLink';
import { CheckPage, Paragraph } from '../page/CheckPage';
import { ButtonV2, CentredSpinner, CornerCross } from '../page/controls';
import { FullScreen } from '../page/FullScreen';
import { useLogEveryDrawing } from '../page/useLogEveryDrawing';
import { ProfileForm } from '../resubmit/ProfileForm';
import { WaitingIllustration } from './pictures';
import { useWaitingScreen, VIEW_EVENTS } from './useWaitingScreen';

export const BiometricContainerV2 = () => {
  const { stage, isOpen, mayUpdate, scanButton, logUpdate, retry, close } =
    useWaitingScreen('docTypeContainerV2');
  const [showsForm, setShowsForm] = useState(false);
  const [hasRetried, setHasRetried] = useState(false);
  if (showsForm && !mayUpdate) setShowsForm(false);
  useLogEveryDrawing(showsForm ? 'Viewed Resubmit Your Details' : VIEW_EVENTS[stage]);

  const update = () => {
    logUpdate();
    setShowsForm(true);
  };
  const tryAgain = () => {
    amplitudeClient.logEvent('ID check try again - Retry - Clicked');
    setHasRetried(true);
    retry();
  };
  const skip = <SkipLink I18nId="idCheck.biometric.skipThis" onPress={close} />;

  const pages = {
    submitting: <CentredSpinner />,
    waiting: (
      <CheckPage
        headingId="idCheck.biometric.modal.headerV2"
        picture={<WaitingIllustration />}
        foot={<ButtonV2 I18nId="idCheck.biometric.modal.continue" onPress={close} />}
      >
        <Paragraph I18nId="idCheck.biometric.modal.notifyV2" />
      </CheckPage>
    ),
    tryAgain: (
      <CheckPage
        headingId="idCheck.biometric.tryAgainHeader"
        picture={<WaitingIllustration />}
        foot={
          <>
            <ButtonV2 I18nId="idCheck.biometric.retry" onPress={tryAgain} />
            {/* An iPhone has no back button for a submit that keeps failing. */}
            {hasRetried && skip}
          </>
        }
      >
        <Paragraph I18nId="idCheck.biometric.tryAgainDescription" />
      </CheckPage>
    ),
    verify: (
      <CheckPage
        corner={<CornerCross onPress={close} />}
        headingId="idCheck.biometric.headerVerify"
        foot={
          <>
            {isOpen && !mayUpdate && (
              <Paragraph I18nId="idCheck.biometric.additionalIdRequired" style={[s.f6, s.mb3]} />
            )}
            {isOpen && <ButtonV2 I18nId="idCheck.biometric.chooseId" {...scanButton} />}
            {mayUpdate && (
              <ButtonV2
                type="transparent-dark"
                I18nId="idCheck.biometric.updateDetails"
                onPress={update}
                style={s.mt3}
              />
            )}
            {skip}
          </>
        }
      >
        <Paragraph I18nId="idCheck.biometric.descriptionVerify" />
      </CheckPage>
    ),
  };
  return (
    <FullScreen>
      {showsForm ? <ProfileForm onClose={() => setShowsForm(false)} /> : pages[stage]}
    </FullScreen>
  );
};
