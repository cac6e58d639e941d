import { type ReactNode, useState } from 'react';

import { renewFailedScreens, type ScreenProps } from '#/core/navigation/lazyScreen';
import { LMErrorBoundary } from '#/core/sharedComponents/containers/LMErrorBoundary';
import { LMSuspense } from '#/core/sharedComponents/containers/LMSuspense';
import { FailedScreen } from './FailedScreen';

interface Props {
  navigation: Pick<ScreenProps['navigation'], 'isFocused' | 'goBack'>;
  children: ReactNode;
}

const GuardedScreen = ({ navigation, children }: Props) => {
  const [attempt, setAttempt] = useState(0);

  const tryAgain = () => {
    renewFailedScreens();
    setAttempt(attempt + 1);
  };

  return (
    <LMErrorBoundary
      key={attempt}
      fallback={<FailedScreen navigation={navigation} onTryAgain={tryAgain} />}
    >
      <LMSuspense>{children}</LMSuspense>
    </LMErrorBoundary>
  );
};

/**
 * Screens load when they are first opened; until then their card is empty. One that fails leaves the others be.
 * Navigators call this as a plain function, so that it can't have a state of its own.
 */
export const ScreenLayout = (props: Props) => <GuardedScreen {...props} />;
