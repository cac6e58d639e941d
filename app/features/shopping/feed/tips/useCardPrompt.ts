import AsyncStorage from '@react-native-async-storage/async-storage';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { HAS_SHOWN_CARD_CTA_PROMPT } from '#/core/constants/storageKeys';
import { recordError } from '#/platform/measuring/crashLog';

/** The card's tip counts as seen until the phone's storage says otherwise. */
export const useCardPrompt = () => {
  const [isSeen, setIsSeen] = useState(true);
  // The card's tab marks it too.
  useFocusEffect(
    useCallback(() => {
      AsyncStorage.getItem(HAS_SHOWN_CARD_CTA_PROMPT).then(
        stored => setIsSeen(Boolean(stored)),
        recordError,
      );
    }, []),
  );

  const markSeen = () => {
    AsyncStorage.setItem(HAS_SHOWN_CARD_CTA_PROMPT, 'true').catch(recordError);
    setIsSeen(true);
  };
  return { isSeen, markSeen };
};
