let forget: (() => void) | undefined;

/** The cache comes with the first screen that uses it, and leaves its way of emptying here. */
export const onForgetScreenData = (empty: () => void) => {
  forget = empty;
};

export const forgetScreenData = () => forget?.();
