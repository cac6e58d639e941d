import AsyncStorage from '@react-native-async-storage/async-storage';

import { flagsForFirstLaunchPrompts } from '#/core/constants/firstLaunchMarks';
import { recordError } from '#/platform/measuring/crashLog';

/** The prompts after a login show once more. */
export const clearFirstLaunchPrompts = () =>
  Promise.all(flagsForFirstLaunchPrompts.map(([key]) => AsyncStorage.removeItem(key))).catch(
    recordError,
  );
