import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { amplitudeClient, type EventProperties } from './facade';

/** Logs the event when the screen gains the focus, and when a property changes while it has it. */
export const useFocusEvent = (name: string, properties: EventProperties) => {
  const text = JSON.stringify(properties);
  useFocusEffect(
    useCallback(() => {
      amplitudeClient.logEventWithProps(name, JSON.parse(text));
    }, [name, text]),
  );
};
