import { useEffect, useRef, useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMPinCodeContainer } from '#/core/sharedComponents/codes/LMPinCodeContainer';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { setPinCode } from '#/features/comingIn/auth/actions';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { useAnswerOnce } from '#/features/comingIn/launch/useAnswerOnce';

interface Props {
  hideCancel?: boolean;
}

type Step = 'first' | 'repeat' | 'mismatch';

/** Lets the last digit be seen before the screen changes. */
const STEP_DELAY = 600;

const TEXTS: Record<Step, [heading: string, subHeading: string]> = {
  first: ['heading', 'subHeading'],
  repeat: ['heading', 'showConfirmationSubHeading'],
  mismatch: ['mismatchHeading', 'mismatchSubHeading'],
};
const REDESIGNED_TEXTS: typeof TEXTS = {
  first: ['headingV1', 'subHeadingV1'],
  repeat: ['showConfirmationHeadingV1', 'showConfirmationSubHeadingV1'],
  mismatch: ['mismatchHeadingV1', 'subHeadingV1'],
};

const getText = (id: string) => t(`login.pinCodeRegistrationContainer.${id}`);

/** Takes a new PIN twice. Whoever opened the screen leaves it once the PIN is stored. */
export const PinCodeRegistrationContainer = ({ hideCancel = false }: Props) => {
  const dispatch = useAppDispatch();
  const isRedesigned = useAppSelector(getRegistrationRedesignV1Enabled);
  const [step, setStep] = useState<Step>('first');
  const [pin, setPin] = useState('');
  const [repeatedPin, setRepeatedPin] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const startAgain = () => {
    amplitudeClient.logEventWithProps('Pin code - Prompt - Set Pin Code - Mismatch', {
      context: NavigationService.currentRoute()?.name,
    });
    setPin('');
    setRepeatedPin('');
    setStep('mismatch');
  };
  const takePin = (typed: string) => {
    const isRepeat = step === 'repeat';
    const goOn = () => {
      if (!isRepeat) setStep('repeat');
      else if (typed === pin) dispatch(setPinCode(typed));
      else startAgain();
    };
    (isRepeat ? setRepeatedPin : setPin)(typed);
    clearTimeout(timer.current);
    timer.current = setTimeout(goOn, STEP_DELAY);
  };

  const skip = useAnswerOnce(() => dispatch(postAuthNext()));
  const skipLink = isRedesigned ? (
    <LMBlueLink I18nId="login.pinCodeRegistrationContainer.skip" onPress={skip} style={s.pv2} />
  ) : (
    <LMText
      I18nId="login.pinCodeRegistrationContainer.cancel"
      accessibilityRole="button"
      onPress={skip}
      style={[s.f5, s.b, s.tc, s.pv3]}
    />
  );
  const [heading, subHeading] = (isRedesigned ? REDESIGNED_TEXTS : TEXTS)[step];
  return (
    <LMPinCodeContainer
      hasHeader
      heading={getText(heading)}
      subHeading={getText(subHeading)}
      initialPin={step === 'repeat' ? repeatedPin : pin}
      onPinFilled={takePin}
      backComponent={hideCancel ? null : skipLink}
    />
  );
};
