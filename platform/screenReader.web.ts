/** A page can't know. */
export const isScreenReaderEnabled = async (): Promise<boolean> => false;
