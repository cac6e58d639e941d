export const hasNotch = (): boolean => false;

/** The page begins where a phone's status bar ends. */
export const getStatusBarHeight = (): number => 0;
