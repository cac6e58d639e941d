/** A page can't know. */
export const isScreenReaderEnabled = async (): Promise<boolean> => false;

/** Browsers say what a live region holds by themselves. */
export const announce = (_text: string, _priority?: 'high') => {};
