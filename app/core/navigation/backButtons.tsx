import { Keyboard } from 'react-native';

import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { palette } from '#/core/styles/palette';
import { resetToLaunch } from './actions';
import { goBackOnce } from './goBackOnce';
import type { ScreenProps } from './lazyScreen';

/** Time for the keyboard to leave before the screen does. */
const KEYBOARD_DELAY = 100;

const closeKeyboardThen = (leave: () => void) => () => {
  Keyboard.dismiss();
  setTimeout(leave, KEYBOARD_DELAY);
};

type Navigation = ScreenProps['navigation'];

/** A plain arrow, without the name of the screen before. */
export const getBackButton = (navigation: Navigation) => () => (
  <LMBackButton color={palette.black} onPress={() => goBackOnce(navigation)} />
);

export const getBackButtonAfterKeyboard = (navigation: Navigation) => () => (
  <LMBackButton color={palette.black} onPress={closeKeyboardThen(() => goBackOnce(navigation))} />
);

/** Leaves nothing but the launch screen. */
export const getResetToLaunchBackButton = (navigation: Navigation) => () => (
  <LMBackButton
    color={palette.black}
    onPress={closeKeyboardThen(() => navigation.dispatch(resetToLaunch()))}
  />
);
