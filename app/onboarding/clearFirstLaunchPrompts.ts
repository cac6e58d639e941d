import AsyncStorage from '@react-native-async-storage/async-storage';

import { recordError } from '../../platform/measuring/crashLog';
import { flagsForFirstLaunchPrompts } from '../constants/firstLaunchMarks';

/** The prompts after a login show once more. */
export const clearFirstLaunchPrompts = () =>
  Promise.all(flagsForFirstLaunchPrompts.map(([key]) => AsyncStorage.removeItem(key))).catch(
    recordError,
  );
