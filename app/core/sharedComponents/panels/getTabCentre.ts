/** How far the centre of a tab stands from the left edge of the window. */
export const getTabCentre = (windowWidth: number, tabCount: number, index: number) =>
  (windowWidth / tabCount / 2) * (2 * index + 1);
