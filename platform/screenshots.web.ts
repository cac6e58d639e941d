/** A page can't tell that its picture was taken. */
export const onScreenshot = (_listener: () => void) => () => {};
