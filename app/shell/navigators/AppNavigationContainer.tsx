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
  initialState?: NavigationState;
  onStateChange: (state: NavigationState | undefined) => void;
  onRefUpdate: (reference: TopLevelNavigator) => void;
}

export const AppNavigationContainer = memo(({ onRefUpdate, ...places }: Props) => {
  const reference = useNavigationContainerRef();

  useEffect(() => onRefUpdate(reference), [reference, onRefUpdate]);

  return (
    <NavigationContainer
      {...places}
      ref={reference}
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
    >
      <BackListener />
      <RootNavigator />
    </NavigationContainer>
  );
});
