/** No browser has the button, and its own "back" leaves the page. */
export const onHardwareBack = (_listener: () => boolean) => () => {};
