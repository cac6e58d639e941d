import {
  NavigationContainer,
  type NavigationState,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { memo, useEffect } from 'react';

import type { TopLevelNavigator } from '#/core/navigation/NavigationService';
import { BackListener } from './BackListener';
import { RootNavigator } from './RootNavigator';

interface Props {
  onStateChange: (state: NavigationState | undefined) => void;
  onRefUpdate: (reference: TopLevelNavigator) => void;
}

export const AppNavigationContainer = memo(({ onStateChange, onRefUpdate }: Props) => {
  const reference = useNavigationContainerRef();

  useEffect(() => onRefUpdate(reference), [reference, onRefUpdate]);

  return (
    <NavigationContainer
      ref={reference}
      navigationInChildEnabled
      onStateChange={onStateChange}
      documentTitle={{ enabled: false }}
    >
      <BackListener />
      <RootNavigator />
    </NavigationContainer>
  );
});
