import { act, render } from '@testing-library/react-native';
import { useState } from 'react';

import type { MapViewProps } from './map.types';

const mockLibrary = { props: {} as MapViewProps };

jest.mock('react-native-maps', () => ({
  __esModule: true,
  default: (props: MapViewProps) => {
    mockLibrary.props = props;
    return null;
  },
}));

const { MapView } = jest.requireActual<typeof import('./map')>('./map.tsx');

const REGION = { latitude: 1, longitude: 2, latitudeDelta: 3, longitudeDelta: 4 };

test.each([
  ['in the turn in which it is ready', (tell: () => void) => tell(), [false, true]],
  ['soon after', (tell: () => void) => void setTimeout(tell, 100), [true]],
  ['never', () => {}, [true]],
])('the library tells its first region %s: once ready, the screen hears one', (_, tell, heard) => {
  jest.useFakeTimers();
  const hear = jest.fn();
  const Screen = () => {
    const [isReady, setIsReady] = useState(false);
    return (
      <MapView
        initialRegion={REGION}
        onMapReady={() => setIsReady(true)}
        onRegionChangeComplete={region => hear(isReady, region)}
      />
    );
  };
  render(<Screen />);
  act(() => {
    mockLibrary.props.onMapReady?.();
    tell(() => mockLibrary.props.onRegionChangeComplete?.(REGION));
  });
  act(() => jest.advanceTimersByTime(1000));
  expect(hear.mock.calls).toEqual(heard.map(isReady => [isReady, REGION]));
  jest.useRealTimers();
});
