import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { amplitudeClient } from '../../../analytics/facade';

type Value = string | boolean | undefined;

/** Tells when the screen gains the focus, and when a property changes while it has it. */
export const useViewedEvent = (event: string, properties: Record<string, Value>) => {
  const text = JSON.stringify(properties);
  useFocusEffect(
    useCallback(() => {
      amplitudeClient.logEventWithProps(event, JSON.parse(text));
    }, [event, text]),
  );
};
