import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { captureException } from '#/platform/measuring/crashReporting';
import type { CardPrompt, Prompts } from './types';

export interface PromptRule {
  type: Prompts;
  /** Of its mark, which holds for everybody on this phone. */
  key: string;
  applies: (state: RootState) => boolean;
  /** What only the phone can tell. It is asked when all else holds. */
  confirm?: () => Promise<boolean>;
  /** Without this, a raised prompt stays until it is dismissed. */
  lapses?: boolean;
}

export const animateNextLayout = () =>
  LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

export const usePrompt = ({ type, key, applies, confirm, lapses }: PromptRule): CardPrompt => {
  const isApplying = useAppSelector(applies);
  const [isRaised, setIsRaised] = useState(false);

  useEffect(() => {
    if (!isApplying) return undefined;
    let isCurrent = true;
    const check = async () => {
      if (confirm && !(await confirm())) return;
      if ((await AsyncStorage.getItem(key)) || !isCurrent) return;
      animateNextLayout();
      setIsRaised(true);
    };
    check().catch(captureException);
    return () => {
      isCurrent = false;
    };
  }, [isApplying, key, confirm]);

  const dismiss = async () => {
    await AsyncStorage.setItem(key, 'true');
    setIsRaised(false);
  };
  return { type, shouldShow: isRaised && (isApplying || !lapses), dismiss };
};
