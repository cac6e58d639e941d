/** Without the strip that the phone keeps for itself: the tabs stand above it. */
export const TAB_BAR_HEIGHT = 79;
