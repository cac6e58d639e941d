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

export const AppNavigationContainer = memo(
  ({ initialState, onStateChange, onRefUpdate }: Props) => {
    const reference = useNavigationContainerRef();

    useEffect(() => onRefUpdate(reference), [reference, onRefUpdate]);

    return (
      <NavigationContainer
        ref={reference}
        initialState={initialState}
        navigationInChildEnabled
        onStateChange={onStateChange}
        documentTitle={{ enabled: false }}
      >
        <BackListener />
        <RootNavigator />
      </NavigationContainer>
    );
  },
);
